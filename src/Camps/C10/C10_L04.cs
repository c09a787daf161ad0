/*
 * Holds a picture lesson on cooking dumplings: its word and phrase lists, its own pictures, a
 * twelve-page story and a quiz of ten sentences. Paint registers the pictures under string keys
 * when the module loads, and the scenes in V1 and V9 then ask for them by the same keys. Between
 * the two stand small scene builders: Kitchen, Nearer and AtTable set up the room, while Counter,
 * Boils and Works fill it. Nearer and AtTable give Snowfall the same zoom and offset as their
 * view, so the snow stays inside the window panes. Within a scene the order of the pieces matters,
 * because later ones cover earlier ones.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>It snows, and Grandpa makes dumplings with everybody. Fox folds a pair of socks, and Dad finds them wonderful.</summary>
public sealed partial class C10_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Let's make dumplings", "🥟");

    /// <summary>
    /// Nine places, as many as there are names in Hosts. Keep the order as well as the count in
    /// mind when changing either list.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Market,
        Place.Kitchen,
        Place.LivingRoom,
        Place.Kitchen,
        Place.Restaurant,
        Place.Snow,
        Place.Kitchen,
        Place.Kitchen,
    ];

    public override string[] Hosts => ["grandpa", "mei", "pip", "grandpa", "mei", "mum", "panda", "grandpa", "grandpa"];

    /// <summary>
    /// Each word goes with a picture, which is either an emoji or a key that Paint registers. The
    /// text and the key are separate things: the word "dough" is drawn from the key
    /// "ball-of-dough", so the wording can change without touching the picture.
    /// </summary>
    public override Word[] Words =>
    [
        new("recipe", Recipe),
        new("ingredient", "🥬"),
        new("dough", Dough),
        new("chop", Chop),
        new("fold", Fold),
        new("boil", Boil),
        new("taste", Taste),
    ];

    /// <summary>
    /// A phrase is either a plain string or a pair. In the third one the second item, "boil", is
    /// spelled like the last word but one in Words and like the value of the Boil key.
    /// </summary>
    public override Phrase[] Phrases => ["First we chop the cabbage.", "Then we're going to fold the dumplings.", ("Be careful! The pot is hot.", "boil")];

    public override Phrase[] Tale => ["Grandpa shows everyone how to fold dumplings.", "Fox's look like socks, but they taste wonderful."];

    /// <summary>
    /// These constants are the names that pictures are registered under and later looked up by.
    /// Using the constant on both sides keeps the two spellings together; "roller" has no constant,
    /// so its literal must be changed in Paint and in V1 at once.
    /// </summary>
    const string Recipe = "recipe", Ingredients = "ingredients", Dough = "ball-of-dough", Chop = "chop", Fold = "fold", Boil = "boil";
    /// <summary>
    /// Dyed is a method call, so these can't be const like the keys around them. Both use the same
    /// colour, which makes the fox's trousers and cap a matching set at the end of V9. Paint
    /// doesn't read either of them.
    /// </summary>
    static readonly string Trousers = Dyed("👖", "#F5D79C"), Cap = Dyed("🧢", "#F5D79C");

    /// <summary>
    /// A string turns into a Sprite by itself, so a key and an emoji can stand side by side in one
    /// list, as when V1 boils "🥟", Sock and "🥟" together.
    /// </summary>
    const string Taste = "taste", Sock = "sock-dumpling", Folding = "half-folded dumpling", PotLid = "lid of a pot", Stove = "hot stove", Hob = "pot on a hob",
        Mushroom = "brown-mushroom", Chopped = "chopped cabbage", Slice = "slice of carrot", Knife = "knife at work", Pin = "pin at work", Shred = "shred", Foam = "beard of foam",
        Boat = "boat of dough", Press = "hands press it shut", Leaf = "single leaf", Sheet = "half-folded sheet", HalfOnion = "half an onion", RawEgg = "raw egg";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so nobody has to call
    /// it and the keys are there when a scene needs them. That is also why it must stay static,
    /// without parameters and without a result. Shapes are listed from back to front. Mind the two
    /// directions of y: in the arguments of Oval, Box, Pic and At it grows upwards, but inside the
    /// path text of Cut and Stroke it grows downwards.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The long thin box comes first and the barrel covers its middle. With widths of 560 and
        // 390, a handle of 85 is left showing at each end. The pale strip is the shine and has to
        // come last.
        Sprite.Paint("roller", () =>
        [
            Box(0, 0, 560, 44, 22, "#B9783F", "#8F5A2C"),
            Box(0, 0, 390, 132, 50, "#EBC08A", "#C98E54"),
            Box(0, 34, 330, 16, 8, "#F7DBB0", "#F3D0A0"),
        ]);
        // The red one with white dots is poisonous.
        Sprite.Paint(Mushroom, () =>
        [
            Flat("leg", 0, -130, 190, 300, "#F3E3C8", 80),
            Flat("shade", 60, -130, 50, 270, "#E2CCA8", 25),
            Flat("hat", 0, 90, 540, 300, "#B07A4B", 150).Earthen(),
            Pill("gills", 0, -30, 500, 80, "#D9B48A"),
            Pill("light", -120, 150, 170, 80, "#CB9A6C").Turned(-20),
        ]);
        // Three numbered lines from one formula: 372 - i * 186 gives 186, 0 and -186, so number
        // one is at the top and each number shares its height with its picture. The pictures are
        // picked with i - 1 because i starts at one. Chop and Boil are registered further down, so
        // they are only named here. The second shape on the paper has a clear fill and adds
        // nothing but the border.
        Sprite.Paint(Recipe, () =>
        [
            Flat("paper", 0, 0, 470, 590, "#FFF3D6", 26).With(new Shape { Color = Color.Clear, Radius = 26, Border = 12, BorderColor = "#D9A06B" }),
            .. Enumerable.Range(1, 3).SelectMany(i => new[]
            {
                Text($"{i}.", 100, -160, 372 - i * 186, 140, color: Color.Red, weight: 800),
                Pic(new Sprite[] { Chop, "🥟", Boil }[i - 1], 60, 372 - i * 186, 200),
            }),
        ]);
        Sprite.Paint(Ingredients, () =>
        [
            Flat("board", 0, -20, 590, 520, "#D9A06B", 60),
            Pic("cabbage", -135, 115, 260),
            Pic("🥕", 145, 115, 240),
            Pic("🥚", -130, -140, 210),
            Pic("🧂", 140, -140, 230),
        ]);
        // The shadow comes first, at y -190, and the lump sits on it: its lower edge is near 180
        // in the path, which means below the centre. Dividing x by 8 tilts the three dimples
        // outwards, by -12, 0.5 and 13 degrees. The f in the first pair makes the whole array one
        // of floats, so the other pairs can be written without it.
        Sprite.Paint(Dough, () =>
        [
            Oval(0, -190, 590, 90, "#FFFFFF", "#E4DFD6"),
            Cut("M -262 180 Q -310 60 -226 10 Q -220 -130 -70 -120 Q 20 -200 120 -118 Q 250 -110 238 16 Q 306 80 262 180 Q 0 232 -262 180 Z", 30, "#FFFFFF", "#F7E7C6"),
            .. new[] { (-96f, 20f), (4, 50), (104, 16) }.Select(at => Oval(at.Item1, at.Item2, 56, 84, "#EBD5A6", "#F8E9CB").Turned(at.Item1 / 8)),
            Pill("light", -150, 70, 76, 36, "#FFFFFFC0").Turned(-40),
        ]);
        // The thin pale stroke runs along the first half of the thick one, a little inside it, and
        // gives the shred its shine.
        Sprite.Paint(Shred, () => [Stroke("M -240 60 Q -120 -170 20 10 T 240 -60", 90, "#B7E08A"), Stroke("M -220 40 Q -110 -150 20 -10", 30, "#E6F5C8")]);
        // The sail reaches down to 30 in the path and the hull begins at 10, so they overlap by
        // 20. The hull is drawn second and hides the foot of the sail.
        Sprite.Paint(Boat, () => [Cut("M 0 -250 L 170 30 L -170 30 Z", 24, "#FFFDF4", "#EFD9AC"), Cut("M -280 10 L 280 10 L 170 220 L -170 220 Z", 40, "#FFFFFF", "#F0DDB4")]);
        // Nineteen bubbles in rows of seven leave five for the last row. For those, from i = 14
        // on, x shrinks to .8, so the beard gets narrower there. Every second bubble sits 26
        // higher, which breaks up the straight rows.
        Sprite.Paint(Foam, () => InRows(19, 7, 84, 78, 0, 30).Select((at, i) => Oval(at.X * (i < 14 ? 1 : .8f), at.Y + i % 2 * 26, 130, 130, "#FFFFFF", "#D3E8FA")));
        // Whoever holds one of these has a hand at each end: far from the blade, and on the handles.
        Sprite.Paint(Knife, () =>
        [
            Box(10, -150, 580, 60, 26, "#E0AD78", "#A8703F"),
            Pic("cabbage", 130, 20, 330),
            Pic(Chopped, -110, -90, 280),
            Pic(Kit.Lies("🔪"), -50, -20, 500),
        ]);
        Sprite.Paint(Pin, () => [Oval(0, -70, 590, 120, "#FFF8E8", "#EAD3A6"), Pic("roller", 0, -20, 600)]);
        // The knife follows the cabbage in the list so that its blade lies over it. The two slices
        // come last and rest on the right end of the board.
        Sprite.Paint(Chop, () =>
        [
            Flat("board", 0, -170, 590, 200, "#C98E5C", 50),
            Pic("cabbage", -90, 10, 370),
            Pic("🔪", 120, 120, 360),
            Flat("slice", 170, -130, 130, 30, "#8FD468", 15),
            Flat("slice", 210, -180, 130, 30, "#6FBF52", 15),
        ]);
        // Ninety curls make six rows of fifteen. The row number runs from 0 to 5, and x from -1 at
        // the left to 1 at the right, because column 14 gives 14 / 7 - 1. No random numbers are
        // used: all the scatter comes from i, so the heap looks the same whenever it is painted.
        Sprite.Paint(Chopped, () => Enumerable.Range(0, 90).Select(i =>
        {
            // A heap of curls, round at its top.
            var (row, x) = (i / 15, i % 15 / 7f - 1);
            // Rows get narrower as they rise: x is multiplied by 270 in the lowest and by 100 in
            // the highest. The factor 1 - x * x * .5 halves the height at the edges, so the top
            // row is at 70 in the middle and at -60 on the sides, which makes the round top. The
            // remainders shift a curl by up to 19 and turn it between -35 and 34 degrees. Shape
            // and colour change with i too, so neighbours in a row differ.
            return Stroke(i % 2 == 0 ? "M -44 0 Q -20 34 8 6 T 48 14" : "M -40 8 Q -14 -30 10 2 T 44 -8", 15, new Color[] { "#CDEB9E", "#A9DB78", "#8CCB5F", "#E6F5C8" }[i * 7 % 4])
                .At(x * (270 - row * 34) + i * 13 % 20, -190 + row * 52 * (1 - x * x * .5f)).Turned(i * 47 % 70 - 35);
        }));
        // First it's open, and then it's closed.
        Sprite.Paint(Fold, () =>
        [
            Oval(-140, 130, 310, 300, "#FFF1D2", "#E3C68F"), Oval(-140, 140, 170, 140, "#A5D66A", "#6FA63E"),
            Stroke("M 60 -190 Q 190 -170 170 -40", 30, "#FF9F4A"), Cut("M 110 -60 L 230 -60 L 170 20 Z", 10, "#FF9F4A"),
            Pic("🥟", 100, -150, 400),
        ]);
        // One half is closed already, and from the other one the cabbage looks out.
        Sprite.Paint(Folding, () =>
        [
            Pic("🥟", 0, 0, 600),
            Cut("M 10 110 Q 120 170 250 -20 Q 300 -120 190 -60 Q 70 0 10 110 Z", 16, "#FFF9EA", "#E3C68F"),
            Cut("M 50 84 Q 130 110 222 -22 Q 250 -70 180 -34 Q 90 10 50 84 Z", 10, "#A5D66A", "#6FA63E"),
        ]);
        // The dumpling is 460 wide and the hands stand 185 to each side, so they overlap its edges
        // and seem to press. They are listed after it for the same reason.
        Sprite.Paint(Press, () => [Pic(Folding, 0, 0, 460), Pic("🫱", -185, -40, 230), Pic("🫲", 185, -40, 230)]);
        // The vein starts at -270, 230, outside the leaf's own corner at -230, 190. The bit that
        // sticks out is the stalk.
        Sprite.Paint(Leaf, () => [Cut("M -230 190 Q -240 -60 0 -170 Q 120 -220 240 -220 Q 250 30 90 130 Q -50 210 -230 190 Z", 14, "#7BD06A", "#3F9E4C"), Stroke("M -270 230 Q -60 60 190 -170", 16, "#D8F2B4")]);
        // Both halves meet at y 0, where the thin box draws the crease over their borders. The
        // upper half narrows from 250 to 200 on each side, so it seems to lean away.
        Sprite.Paint(Sheet, () => [Cut("M -250 0 L 250 0 L 250 230 L -250 230 Z", 8, "#FFFFFF", "#D5E0EF"), Cut("M -250 0 L 250 0 L 200 -150 L -200 -150 Z", 8, "#EEF4FC", "#FFFFFF"), Box(0, 0, 500, 10, 4, "#A9BBD6")]);
        // The rings go from the largest to the smallest, because each one covers the middle of the
        // one before. In another order the small ones would vanish. A height of .9 of the width
        // flattens them all alike.
        Sprite.Paint(HalfOnion, () =>
        [
            .. new (float Size, Color Color)[] { (560, "#E09A3E"), (490, "#FFFBEF"), (380, "#DCCB9E"), (340, "#FFFBEF"), (230, "#DCCB9E"), (190, "#FFFBEF"), (80, "#CFE3A0") }.Select(ring => Oval(0, 0, ring.Size, ring.Size * .9f, ring.Color)),
        ]);
        // Just broken: it runs out of its shell.
        Sprite.Paint(RawEgg, () =>
        [
            Oval(-30, -190, 540, 190, "#EAF3FB", "#CFE0F0"), Oval(-50, -120, 230, 200, "#FFC93C", "#FF9F2E"), Pill("light", -90, -70, 60, 30, "#FFFFFFC0").Turned(20),
            Cut("M -170 60 L -110 0 L -50 56 L 10 0 L 70 56 L 130 0 L 170 50 C 170 -190 60 -250 0 -250 C -60 -250 -170 -190 -170 60 Z", 10, "#F2C193", "#D99A66").At(-60, 60).Turned(16),
            Cut("M -150 -40 L -90 20 L -40 -36 L 20 20 L 80 -36 L 150 20 C 140 150 70 190 0 190 C -80 190 -150 130 -150 -40 Z", 10, "#E5AC7A", "#C9854F").At(190, -150).Turned(-20),
        ]);
        // The same oval twice, with the darker one 70 lower: what shows beneath the lighter one is
        // the thickness of the slice.
        Sprite.Paint(Slice, () => [Oval(0, -50, 560, 440, "#E56F14", "#C95A0C"), Oval(0, 20, 560, 440, "#FFA042", "#FF8A24"), Oval(0, 20, 250, 190, "#FFC27A", "#FFB15C")]);
        Sprite.Paint(PotLid, () =>
        [
            Oval(0, 150, 110, 100, "#4A5570", "#2E3750"),
            Cut("M -280 70 Q -240 -120 0 -120 Q 240 -120 280 70 Z", 18, "#9BD8FF", "#3D8BD9"),
            Box(0, -84, 590, 50, 25, "#F4F7FC", "#A9B4C9"),
        ]);
        Sprite.Paint(Hob, () => [Box(0, -250, 520, 60, 24, "#5A6483", "#3C4560"), Pic("boiling-pot", 0, 20, 530)]);
        // Boils draws this picture and sets its swimmers at .29 of the size above the centre. That
        // factor relies on where the pot stands here, so moving or resizing the pot means changing
        // Boils as well.
        Sprite.Paint(Stove, () =>
        [
            Box(0, -185, 430, 220, 24, "#FDFEFF", "#CBD6E8"), Box(0, -210, 290, 120, 20, "#5A4A5E", "#FFA95C"), Box(0, -84, 470, 36, 14, "#5A6483", "#3C4560"),
            .. SideBySide(4, 90).Select(x => Oval(x, -124, 36, 36, "#F2758A", "#C94B62")),
            Pic("boiling-pot", 0, 116, 390),
        ]);
        Sprite.Paint(Boil, () => [Pic("boiling-pot", 0, 0, 600)]);
        Sprite.Paint(Taste, () => [Pic("🦊", 0, 10, 560), Pic("🥄", -170, -170, 330)]);
        // The cuff runs from -70 to 190 in the path, so its middle is at 60, and the six folds are
        // spread from there. They sit at y 236 because the cuff's edge, -240 in the path, is above
        // the centre. The tilt of -x / 12 leans folds on opposite sides in opposite directions.
        Sprite.Paint(Sock, () =>
        [
            Cut("M -70 -240 L 190 -240 Q 222 40 196 160 Q 160 288 10 286 L -170 286 Q -296 276 -286 160 Q -270 66 -150 52 Q -62 36 -70 -60 Z", 20, "#FFFDF4", "#EFD9AC"),
            // Its top is folded as a dumpling's is.
            .. SideBySide(6, 56).Select(x => Oval(60 + x, 236, 74, 116, "#FFFDF6", "#CFA869").Turned(-x / 12)),
            Pill("light", -190, -130, 110, 50, "#FFFFFFB0").Turned(24),
            Stroke("M 60 250 Q 150 200 150 90", 14, "#C9A266"),
        ]);
    }

    /// <summary>Snow falls outside, and they cook at a long table.</summary>
    static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, [Snowfall(), .. with]);

    /// <summary>What the kitchen's window shows.</summary>
    static Node Snowfall() =>
        Group("window", 0, 0, 0, 0,
        [
            .. new[] { -86f, 87 }.SelectMany(x => new[]
            {
                Box(x, 303, 160, 110, 0, "#B9CDE6", "#DCE8F5"),
                Box(x, 165, 160, 113, 0, "#DCE8F5", "#FFFFFF"),
            }),
            .. InRows(8, 4, 84, 138, 0, 250).Select((at, i) => Pill("flake", at.X, at.Y + i % 2 * 24, 15, 15, Color.White).Moves(at.X + 8, at.Y - 30, i % 3 * .3f, 3)),
        ]);

    /// <summary>
    /// Stands on the Ground line, so a caller only chooses where it is and how wide. V9 widens it
    /// to 900 and 860 where people or several things need room.
    /// </summary>
    static Node Counter(float x, float width = 760) => Table(x, Ground, width, 250, "#E9A36B");

    /// <summary>A pot on its stove, and what swims in the bubbles.</summary>
    static Node Boils(float x, float y, float size, params IReadOnlyList<Sprite> swimmers) => AsOne(
    [
        Pic(Stove, x, y, size),
        .. SideBySide(swimmers.Count, size * .13f).Select((at, i) => Pic(swimmers[i], x + at, y + size * .29f, size * .2f).Bobs(0, size * .06f, .2f + i * .3f)),
    ]);

    /// <summary>The cooks from near, and the kitchen from another side.</summary>
    static Node Nearer(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Kitchen, zoom, x, 60, Snowfall().Sized(zoom).At(x, 60), AsOne(with).Sized(1.1f).At(0, -15));

    /// <summary>A table so near that nobody's feet are seen, with the cooks behind it. Flour lies on it.</summary>
    static Node AtTable(Backdrop place, float x, Node[] cooks, params IEnumerable<IPiece?> there) =>
        View(place, 1.5f, x, 60,
        [
            place.Place == Place.Kitchen ? Snowfall().Sized(1.5f).At(x, 60) : null, .. cooks, TableEdge(-250, "#E9A36B"),
            .. new[] { (-620f, -330f, 420f), (60, -300, 620), (700, -350, 380) }.Select(at => Oval(at.Item1, at.Item2, at.Item3, 44, "#FFFFFF90", "#FFFFFF60")), .. there,
        ]);

    /// <summary>Somebody at that table, with both hands at what is on it.</summary>
    static Node Works(string who, float x, Sprite with, float size = 1.5f, float y = -385) => Friend(who, x, Pose.Hold, size, y, with);

    /// <summary>
    /// Each of the twelve pages pairs its spoken lines with one scene. AtTable takes the cooks in
    /// an array apart from the things on the table: the table's edge is drawn between them, so it
    /// hides the feet but not the food. While Grandpa chops, the shreds start squeezed together at
    /// .4 of their x and fly 270 further out on their own side. His count has four intervals for
    /// four texts, so a longer count needs both lists changed. The sock appears on four pages in a
    /// row, from Fox's hands through the pot to Dad's plate.
    /// </summary>
    public Node V1() => By(new C10_L04_V1(), () => Story(
        ([("grandpa happy", "It's snowing! Today we're going to make dumplings.")],
            View(Place.Garden, Mood.Snow, 1.3f, 0, 60,
                Friend("mei", -600, Pose.Cheer, 1.3f, -400, wears: "woolly-hat"),
                Friend("grandpa", 0, Pose.Carry, 1.25f, -400, "🧺", Dyed("woolly-hat", "#57C568")),
                Pic("cabbage", -70, -90, 190), Pic("flour", 80, -80, 200),
                Friend("jun", 600, Pose.Cheer, 1.3f, -400, wears: Dyed("woolly-hat", "#FFC93C")))),
        ([("mei", "The recipe says: First we chop the cabbage.")],
            AtTable(new(Place.Kitchen), -200, [Works("mei", -330, Recipe), Friend("fox", 640, Pose.Stand, 1.2f, -440).Feels(Feeling.Hungry)], Pic("cabbage", 190, -130, 380))),
        ([("grandpa", "I chop, you count. Chop, chop, chop!")],
            AtTable(new(Place.Kitchen), 200, [Friend("mei", -680, Pose.Count, 1.2f, -440), Works("grandpa", 0, Knife), Friend("jun", 680, Pose.Count, 1.2f, -440)],
                [
                    .. InRows(8, 4, 150, 130, 0, 0).Select((at, i) => Pic(Shred, at.X * .4f, -200, 120).Turned(i * 50).Moves(at.X + Math.Sign(at.X) * 270, at.Y + 210, .2f + i * .2f, .5f)),
                    new DelayObjectListC10_L04 { anim_interval = [1.5f, .5f, .5f, 1], isOneplay = true }.Turns(
                        new[] { "", "1", "2", "3" }.Select(number => Text(number, 190, 400, 410, 200, color: Color.Red, weight: 800))),
                ])),
        ([("jun happy", "The dough is as soft as a pillow!")],
            AtTable(new(Place.Kitchen), 0, [Works("jun", -60, Dough)], Pic("flour", -640, -110, 420), Pic("roller", 560, -270, 460).Turned(-8))),
        ([("fox content", "Yes, it is …")],
            AtTable(new(Place.Kitchen), 300, [Friend("fox", 0, Pose.Stand, 1.7f, -620).Feels(Feeling.Asleep)], Pic(Dough, 0, -150, 640), Pic("flour", 640, -110, 420),
                Pic("💤", 400, 260, 260).Comes(.3f))),
        ([("grandpa friendly", "Wake up! Now we're going to fold the dumplings.")],
            AtTable(new(Place.Kitchen), -100, [Works("grandpa", -330, Folding), Friend("fox", 440, Pose.Cheer, 1.4f, -440).Feels(Feeling.Surprised)], Pic(Dough, 440, -250, 300))),
        ([("pip proud", "Mine looks like a little moon.")],
            AtTable(new(Place.Kitchen, Mood.Evening), 300, [Pic("🌙", 330, 330, 240), Works("pip", -220, "🥟", 1.85f, -440)])),
        ([("fox shy", "Mine looks like a sock.")],
            Nearer(1.5f, -250, Friend("fox", 0, Pose.SitOnTheGround, 1.5f, Ground + 60), Pic(Sock, -170, -170, 330), Friend("mouse", -620, Pose.Laugh, 1.3f))),
        ([("mei laughs", "And here's the other one! Now you've got a pair.")],
            Nearer(1.7f, 0, Friend("mei", -380, Pose.Hold, 1.45f, holds: Sock).Feels(Feeling.Laughs),
                Friend("fox", 340, Pose.Hold, 1.4f, holds: Sock).Feels(Feeling.Shy))),
        ([("grandpa worried", "Be careful! The pot is hot.")],
            View(Place.Kitchen, 1.5f, 150, 60, Friend("grandpa", -560, Pose.Refuse, 1.25f, -420), Friend("pip", 600, Pose.Clap, 1.5f, -420),
                new AnimateObjectListC10_L04 { anim_interval = .4f, isOneplay = true }.Turns(
                    Pic("☁️", -120, 430, 170),
                    Pic("☁️", 20, 460, 200),
                    Pic("☁️", 150, 430, 170)),
                Boils(20, -60, 820, "🥟", Sock, "🥟"))),
        ([("dad yummy", "Mmm! Who made this wonderful sock?")],
            AtTable(new(Place.LivingRoom, Mood.Evening), -150, [Friend("dad", -250, Pose.Eat, 1.35f, -440, Sock)], Pic("🍽️", 380, -250, 460), Pic(Sock, 380, -130, 300))),
        ([("fox proud", "Me! Tomorrow I'm going to make trousers.")],
            View(Place.LivingRoom, Mood.Night, 1.3f, 0, 60, Friend("fox", 0, Pose.Hold, 1.45f, -400, Trousers), Friend("dad", 560, Pose.Laugh, 1.3f, -400),
                Friend("pip", -560, Pose.Clap, 1.4f, -400)))));

    /// <summary>
    /// Builds the quiz, adds the pile of dumplings at its left and hands both to WithCounter
    /// together with the closing scene.
    /// </summary>
    public Node V9()
    {
        // Ten lines of three words, in the same order as the ten sentences below. No line contains
        // the bracketed word of the sentence at its place: the first has no "recipe", the last no
        // "hungry". Keep that when sentences are moved or changed, or a wrong choice would also be
        // the right one. This same object goes to Drags and later to WithCounter.
        var part = new C10_L04_V9
        {
            others =
            [
                "boil, hungry, careful", "boil, dough, careful", "careful, taste, dough", "careful, fold, hungry", "careful, ingredients, hungry",
                "hungry, ingredients, recipe", "dough, recipe, boil", "fold, recipe, dough", "careful, dough, hungry", "chop, recipe, boil",
            ],
        };
        // Each entry holds a sentence with its missing word in square brackets, a scene, a speaker
        // and a reply. Until takes one node for how the scene begins and then any number for what
        // replaces it, so a beginning with several pieces is wrapped in AsOne: a whole onion and a
        // calm Grandpa first, then two halves and tears. In the last scene two stacks of ten
        // plates stand for the twenty dumplings. The greeting speaks of ten words, so it must
        // follow the number of entries.
        var quiz = SentenceScenes.Drags(part, Place.Kitchen, "The steam took ten words away! Please put them back.",
            ("This [recipe] has only three lines.",
                Page(Place.LivingRoom, Pic(Recipe, -440, 70, 560), Until(Friend("mei", 380, Pose.Point, 1.4f), Friend("mei", 480, Pose.Head, 1.3f).Feels(Feeling.Surprised), AsOne(
                    [Oval(60, -250, 640, 120, "#FFFFFF", "#C9DAF2"), .. Enumerable.Range(0, 5).SelectMany(row => SideBySide(7 - row, 84).Select(x => Pic("🥟", 60 + x, -210 + row * 70, 150)))]))),
                "mei", "But there are thirty dumplings on the plate!"),
            ("Salt and flour are two [ingredients].",
                Page(Place.Kitchen, Until(Friend("grandpa", 0, Pose.Stand, 1.3f), Friend("grandpa", 0, Pose.Hold, 1.3f, holds: "❤️")), TableEdge(-165, "#E9A36B").Sized(1.3f),
                    Pic("🧂", -400, -50, 430), Pic("flour", 400, -40, 460)),
                "grandpa", "And love is number three!"),
            ("We wash our hands [first], and after that we cook.", Page(Place.Kitchen, Friend("jun", -420, Pose.Wash, 1.3f), Then(Pic("🫧", -640, 200, 220), Pic("🫧", -70, 260, 200), Boils(430, -20, 660))), "", ""),
            ("Flour and water make [dough].",
                Page(Place.Kitchen, Until(AsOne(Friend("mei", 0, Pose.Cheer, 1.45f), Pic("flour", -380, -50, 430), Pic("🥛", 380, -60, 400)), Friend("mei", 0, Pose.Hold, 1.45f, holds: Dough)),
                    TableEdge(-165, "#E9A36B").Sized(1.3f)),
                "", ""),
            ("I must [chop] the onion myself, and I'm already crying!",
                Page(Place.Garden, Counter(-160, 900), Box(-200, -92, 620, 40, 16, "#B9783F", "#8F5A2C"), Until(AsOne(Pic("🧅", -200, 72, 380), Friend("grandpa", 420, Pose.Hold, 1.3f, holds: "🔪")),
                    Pic(HalfOnion, -350, 30, 250), Pic(HalfOnion, -70, 30, 250), Friend("grandpa", 420, Pose.Hold, 1.3f, holds: "🔪").Feels(Feeling.Cries))),
                "", ""),
            ("Jun can [fold] the dough into a moon, a boat or a sock.",
                Page(Place.Kitchen, Mood.Evening, Friend("jun", -330, Pose.Cheer, 1.3f), Counter(270, 860),
                    Until(Pic(Dough, 250, 60, 460), Pic("🥟", 0, -10, 280), Pic(Boat, 260, 20, 290), Pic(Sock, 530, 50, 310))),
                "", ""),
            ("Be [careful]! The lid is hot.",
                Page(Place.Mountains, Mood.Evening, Pic("boiling-pot", -260, -60, 640),
                    Until(AsOne(Pic(PotLid, -260, 220, 420), Friend("bear", 420, Pose.Point, 1.35f)), Friend("bear", 380, Pose.Hold, 1.25f).Feels(Feeling.Scared), Pic(PotLid, 380, -100, 400).Trembles())),
                "bear", "Ouch! I was nearly careful."),
            ("The water is beginning to [boil]. Listen to it!",
                Page(Place.Snow, Pic("boiling-pot", 260, -60, 640),
                    Until(Friend("pip", -420, Pose.Listen, 1.4f), Friend("pip", -420, Pose.Dance, 1.4f), Pic(Sock, 270, 250, 250).Bobs(0, 90, .1f).Bobs(0, 90, .9f), Pic("🎶", -80, 330, 230))),
                "", ""),
            ("Open your mouth and [taste] this.",
                Page(Place.Market, Until(AsOne(Friend("grandpa", -330, Pose.Hold, 1.25f, holds: "🥄"), Friend("panda", 330, Pose.Mouth, 1.35f)), Friend("grandpa", -400, Pose.Clap, 1.25f), Friend("panda", 330, Pose.Eat, 1.35f, holds: "🥄").Round(.8f).Feels(Feeling.Yummy))),
                "panda", "Mmm! It needs … one more try."),
            ("Twenty dumplings, and Bear is still [hungry].",
                Page(Place.Restaurant, [.. SideBySide(2, 300).SelectMany(x => Enumerable.Range(0, 10).Select(i => Oval(x + 330 + i % 3 * 8, -270 + i * 44, 290, 62, "#FFFFFF", "#B9CDE6"))),
                    Until(Friend("bear", -330, Pose.Eat, 1.35f, holds: "🥟").Round(.5f), Friend("bear", -330, Pose.Eat, 1.35f, holds: "🍽️").Round(1).Feels(Feeling.Hungry))]),
                "", ""));
        // At size 720, Boils makes each dumpling 144 wide and sets them about 94 apart, so they
        // crowd together in the pot. Each one starts bobbing .3 later than the one before.
        quiz.Lying(Kitchen(Friend("grandpa", -480, Pose.Shrug, 1.1f, wears: "cooks-hat"), Boils(330, 0, 720, "🥟", "🥟", "🥟")));
        // Dumplings for dinner, and then a sock for Dad.
        quiz.Add(Pic("scenery/stool", -830, -200, 230));
        // The plate has the same x as the stool and comes after it, so it lies on top; the
        // dumplings follow and lie on the plate.
        quiz.Add(Oval(-830, -108, 230, 44, "#FFFFFF", "#C9DAF2"));
        // Ten pieces, one for each sentence, named from "dumpling 0" to "dumpling 9" but numbered
        // from 1 to 10 in With. They rise by 42 from -50 to 328, and i % 3 shifts them to -842,
        // -830 or -818, so the pile wobbles round the plate's middle. The last one, on top, is the
        // sock. If the number of sentences changes, both the loop's end and the test for 9 must
        // change with it.
        for (var i = 0; i < 10; i++) quiz.Add(Named($"dumpling {i}", Pic(i == 9 ? Sock : "🥟", -842 + i % 3 * 12, -50 + i * 42, 170)).With(i + 1));
        // The closing scene picks up the end of the story: Dad eats the sock, and Fox has made the
        // trousers he promised, with a cap of the same colour.
        return WithCounter(quiz, part, Kitchen(
                Friend("dad", -420, Pose.Eat, 1.1f, holds: Sock).Feels(Feeling.Yummy),
                Friend("fox", 260, Pose.Hold, 1.15f, holds: Trousers, wears: Cap).Feels(Feeling.Proud),
                Friend("grandpa", 740, Pose.Laugh, 1)))
            .Ends("fox", "Eat your socks! There are trousers, too.");
    }
}
