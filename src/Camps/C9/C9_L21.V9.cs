/*
 * Builds the page V9, on which eight sentences about the continents each get two pictures. The
 * first picture holds pieces wrapped by With, which appear while the sentence is being put
 * together; the second shows the whole scene without any of them. BringsWordByWord ties such a
 * piece to the page: it watches the count of found words on the C9_L21_V9 above it and shows its
 * child once the count is high enough. RoundTheIce and Crowded take a number, so one method draws
 * both the sparse and the full version of a scene.
 */
namespace Kestova.Camps;

// Each word of a sentence brings something into its picture.
public sealed partial class C9_L21
{
    /// <summary>So many words are found, and this comes.</summary>
    static Node With(int words, params IEnumerable<IPiece?> comes) => AsOne(new BringsWordByWord { words = words }, Later(AsOne(comes)));

    // His mane lies in dry grass.
    static Node Sleeper(float x, float size) => AsOne(Friend("🐾🦁", x, Pose.Sleep, size, -340), Pic(Dyed("tufts", "#FFD75A"), x - MathF.Sign(x) * 95 * size, -346 - 53 * size, 640 * size).Floating());

    /// <summary>Somebody has room below their leaves.</summary>
    static Node Shade => AsOne(FlatTree(-640, -330, 2), FlatTree(80, -330, 2.1f));

    /// <summary>Flat ice in the middle of the sea. So many penguins lie in the water round it and paddle: the far ones to the left, the near ones to the right.</summary>
    static Node RoundTheIce(float x, int swimmers, params IEnumerable<Node> onIt)
    {
        // Steps of three round eight places visit each place once before any repeats: 3, 6, 1, 4,
        // 7, 2, 5, 0. So four swimmers are already spread out, two far and two near, and a ninth
        // would lie on top of the first. The .2 keeps them off the line Y = 0, where far and near
        // divide. Far ones come first, so that nearer ones cover them.
        var all = Enumerable.Range(0, swimmers).Select(i => (i * 3 + 3) % 8 * MathF.Tau / 8 + .2f).Select(at => (X: MathF.Cos(at) * 500, Y: MathF.Sin(at) * 215)).OrderByDescending(at => at.Y).ToArray();
        // Order is depth here: far swimmers, the blue side of the ice, its white top, whoever
        // stands on it, then near swimmers in front. The blue shape reaches 46 further down than
        // the white one, and that strip is the thickness one sees.
        return Group("ice", x, 0, 0, 0,
        [
            .. all.Where(at => at.Y > 0).Select(Swimmer),
            Cut("M -400 0 C -390 -70 -290 -100 -200 -104 C -80 -140 90 -130 190 -106 C 310 -100 390 -50 400 0 L 396 46 C 330 116 210 130 110 128 C -20 156 -180 150 -260 122 C -350 110 -396 80 -400 46 Z", 10, "#BFE0F6", "#7FB6DE"),
            Cut("M -400 0 C -390 -70 -290 -100 -200 -104 C -80 -140 90 -130 190 -106 C 310 -100 390 -50 400 0 C 350 70 210 84 110 82 C -20 110 -180 104 -260 76 C -350 64 -396 40 -400 0 Z", 10, "#FFFFFF", "#E4F1FC"),
            .. onIt,
            .. all.Where(at => at.Y <= 0).Select(Swimmer),
        ]);

        // Y above zero means the far side of the ice. One sign sets both the lean and the
        // direction, so a penguin can't paddle backwards.
        static Node Swimmer((float X, float Y) at)
        {
            // The sea hides what is under water.
            var way = at.Y > 0 ? -1 : 1;
            // The mask is 170 high round y = 45, so it ends at -40, and the penguin's lower part
            // is cut off there. The first wave lies at -38 to cover that cut; move the two
            // together. Moves takes a place on the same scale as At, which is why at.X is added
            // again.
            return AsOne(
                Group("above water", 0, 45, 330, 170, new Mask(), Pic("🐧", 0, -60, 250).Turned(way * 40)),
                Stroke("M -150 0 Q -115 -26 -75 0 T 0 0 T 75 0 T 150 0", 15, Color.White).At(0, -38),
                Stroke("M -100 0 Q -70 -18 -40 0 T 20 0 T 80 0", 9, "#FFFFFFA0").At(10, -66)).At(at.X, at.Y).Moves(at.X + way * 50, at.Y, .1f, 3);
        }
    }

    /// <summary>There's room for many tigers on one, and for one hedgehog on the other.</summary>
    static Node Crowded(int tigers, params IEnumerable<Node> others) => AsOne(
    [
        EuropeAndAsia(1150),
        .. new[] { (190f, 120f), (20, 210), (330, 240), (170, 300), (40, 70) }.Take(tigers).Select((at, i) => Pic("tiger laughs", at.Item1, at.Item2 - 20, 270).Comes(i * .05f)),
        .. others,
    ]);

    /// <summary>
    /// Every sentence brings its text, the picture that grows with the words, and the finished
    /// picture.
    /// </summary>
    public Node V9()
    {
        // These stand in variables because most are needed twice: once on the page and once as the
        // `of` of an Instead, which must name the very same node. Another call of Friend would
        // make a different one. What takes their place mostly keeps their position, as both globes
        // do at 60, 70 with size 620, so that only the content seems to change.
        Node awake = Friend("🐾🦁", -230, Pose.Cheer, 1.3f, -400), alone = Friend("🦘", -260, Pose.Wave, 1.7f, -400),
            land = RoundTheIce(-180, 0, Friend("🐧", 0, Pose.Wave, .9f, 0).Floating()),
            one = Crowded(1).At(-190, 0).Floating(), here = Pic(Globe(new(20, 20)), 60, 70, 620).Floating(),
            first = Friend(Bison, 160, Pose.Stand, 1.6f, -400).Moves(-200, -400, 0, 1.6f), closed = Panda(-160, Pose.Stand, .45f, 1.4f);
        // Where With stands in the list decides what it is behind, not when it comes: Shade waits
        // for three words yet stands before the lion in the list, so the trees grow behind him.
        // The numbers on the map use the map's own width and offset, 1480 and 60, and must change
        // with them.
        return BuiltSentenceScenes.OnPages(new C9_L21_V9(), Place.Party, Grows.Cake, "panda", first: 2,
            ("Kangaroos live in Australia.",
                Outback(
                    alone,
                    With(2, new Instead { of = alone }, Near("orange tent", -160, -60, 900), Friend("🦘", -160, Pose.Wave, 1.1f, -400))),
                Outback(Near("orange tent", 60, -60, 900), Friend("🦘", 60, Pose.Wave, 1.1f, -400), Friend("🦘", -520, Pose.Jump, 1.3f, -330), Friend("🦘", 620, Pose.Jump, 1.3f, -330).Mirrored())),
            ("Asia is bigger than Europe.",
                Islands(
                    one,
                    With(2, new Instead { of = one }, Crowded(5).At(-190, 0).Floating())),
                Islands(Crowded(5, Friend("🦔", -340, Pose.Wave, .42f, 130).Floating()).Sized(1.15f).At(-20, -20))),
            ("Penguins swim round Antarctica.",
                Islands(
                    land,
                    With(2, new Instead { of = land }, RoundTheIce(-180, 4))),
                Islands(RoundTheIce(0, 8, Pic(RedTent, 0, 110, 300)).Sized(1.2f))),
            ("There are seven continents.",
                Page(Place.Space,
                    here,
                    With(2, new Instead { of = here }, Pic(Globe(new(-84, 14)), 60, 70, 620).Floating()),
                    Friend("panda", -540, Pose.PointUp, 1.2f, -330).FacingRight()),
                // One counts them.
                Islands(Map(1480).At(0, 60), AsOne(continents.Select((c, i) => Group("number", homes[c.Name].X * 1480, 60 + homes[c.Name].Y * 1480, 0, 0, Scenic.Oval(0, 0, 130, 130, Color.White), Text($"{i + 1}", 96, 0, 0, 130, weight: 800)).Comes(i * .15f))))),
            ("Lions sleep under trees in Africa.",
                Savanna(
                    With(3, Shade),
                    awake,
                    With(2, new Instead { of = awake }, Sleeper(-230, 1.25f), Pic("💤", 100, 130, 240))),
                Savanna(Shade, Sleeper(-560, .95f), Sleeper(170, 1.05f), Sleeper(640, .6f), Pic("💤", 400, 90, 220).Comes(.4f))),
            ("Bison walk across North America.",
                Prairie(
                    With(2, Friend(Bison, 330, Pose.Stand, .8f, -190).Moves(130, -190, 0, 1.6f), Friend(Bison, -260, Pose.Stand, .8f, -190).Moves(-560, -190, 0, 1.6f)),
                    first),
                Prairie(
                    AsOne(SideBySide(5, 400).Select(x => Friend(Bison, x, Pose.Stand, .65f, -140))).At(160, 0).Moves(0, 0, 0, 1.6f),
                    AsOne(SideBySide(3, 620).Select(x => Friend(Bison, x, Pose.Stand, 1.25f, -400))).At(260, 0).Moves(60, 0, 0, 1.6f))),
            ("Llamas come from South America.",
                Page(Place.Airport,
                    Friend(Llama, -60, Pose.Stand, 1.5f, -400).Moves(-230, -400, 0, 1.2f),
                    Pic("🧳", -570, -240, 360),
                    With(2, Friend("panda", 260, Pose.Think, .9f, -400))),
                Andes(Friend(Llama, -360, Pose.Stand, 1.7f, -400), Friend(Grazing(Llama), 200, Pose.Stand, 1.5f, -420), Friend(Lying(Llama), 690, Pose.Stand, 1.1f, -420))),
            ("Panda's jacket is too small.",
                Icy(Mood.Day,
                    closed,
                    With(2, new Instead { of = closed }, Panda(-160, Pose.Shoulders, .92f, 1.4f).Feels(Feeling.Effort), Friend("🐧", 200, Pose.PointUp, .9f, -400), Button(-160, -80, -560, 60))),
                Icy(Mood.Day, Panda(-60, Pose.Clap, .92f, 1.4f), Friend("🐧", -330, Pose.Hug, .9f, -400), Friend("🐧", 240, Pose.Hug, .9f, -400))));
    }
}

/// <summary>Its child comes as soon as so many words of the sentence are found.</summary>
public sealed class BringsWordByWord : Component
{
    /// <summary>
    /// Set by With; the child shows at this count and at any higher one.
    /// </summary>
    public int words;

    /// <summary>
    /// Asks anew on each frame, so nobody has to tell it that a word was found. Nothing here hides
    /// the child again.
    /// </summary>
    protected override void OnFrame()
    {
        // With no C9_L21_V9 above, nothing happens. The comparison is >= so that a count going
        // from 1 to 3 between two frames still brings a piece that waits for 2. Children[0] has to
        // be the hidden node, which is how With builds it.
        if (Node.Above<C9_L21_V9>() is { } part && part.count >= words) Node.Children[0].Show();
    }
}
