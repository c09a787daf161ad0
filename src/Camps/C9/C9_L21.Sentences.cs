/*
 * Builds a scene in which eight sentences are put together, each over a picture that fills up as
 * words are found. V9 gives each sentence two pictures: one that grows with it, and one where
 * nothing waits for a word. In the growing one, With hides pieces under a BringsWordByWord, which
 * asks the C9_L21_V9 above it on each frame and shows its child once enough words are counted. An
 * Instead beside such a piece names the earlier node it stands in for.
 */
namespace Kestova.Camps;

// Each word of a sentence brings something into its picture.
public sealed partial class C9_L21
{
    /// <summary>So many words are found, and this comes.</summary>
    static Node With(int words, params IEnumerable<IPiece?> comes) => AsOne(new BringsWordByWord { words = words }, Later(AsOne(comes)));

    // His mane lies in dry grass.
    static Node Sleeper(float x, float size) => AsOne(Friend("🐾🦁", x, Pose.Sleep, size, -310), Pic("tufts", x + 55 * size, -316 - 53 * size, 620 * size).Floating());

    /// <summary>Flat ice in the middle of the sea. So many penguins lie in the water round it and paddle: the far ones to the left, the near ones to the right.</summary>
    static Node RoundTheIce(float x, int swimmers, params IEnumerable<Node> onIt)
    {
        // Eight places lie round an ellipse, and steps of three visit all of them before one comes
        // twice, so a ninth swimmer would share a place. Two swimmers get places 3 and 6: about
        // (-417, 119) behind the ice and (99, -211) in front. As i alone decides the place, five
        // swimmers include those same two. The .2 turns places 0 and 4 away from Y = 0, where far
        // meets near.
        var all = Enumerable.Range(0, swimmers).Select(i => (i * 3 + 3) % 8 * MathF.Tau / 8 + .2f).Select(at => (X: MathF.Cos(at) * 500, Y: MathF.Sin(at) * 215)).OrderByDescending(at => at.Y).ToArray();
        // Order in the list is depth: far swimmers, the ice, whoever stands on it, near swimmers.
        // The tests > 0 and <= 0 must stay opposites, or a swimmer would be missing or drawn
        // twice.
        return Group("ice", x, 0, 0, 0,
        [
            .. all.Where(at => at.Y > 0).Select(Swimmer),
            Scenic.Cut("M -400 0 C -390 -70 -290 -100 -200 -104 C -80 -140 90 -130 190 -106 C 310 -100 390 -50 400 0 L 396 46 C 330 116 210 130 110 128 C -20 156 -180 150 -260 122 C -350 110 -396 80 -400 46 Z", 10, "#BFE0F6", "#7FB6DE"),
            Scenic.Cut("M -400 0 C -390 -70 -290 -100 -200 -104 C -80 -140 90 -130 190 -106 C 310 -100 390 -50 400 0 C 350 70 210 84 110 82 C -20 110 -180 104 -260 76 C -350 64 -396 40 -400 0 Z", 10, "#FFFFFF", "#E4F1FC"),
            .. onIt,
            .. all.Where(at => at.Y <= 0).Select(Swimmer),
        ]);

        static Node Swimmer((float X, float Y) at)
        {
            // The sea hides what is under water.
            var way = at.Y > 0 ? -1 : 1;
            // The mask is 170 high round a centre at 45, so the penguin is cut off at 45 - 85 =
            // -40, and the white wave at -38 runs along that edge. Move them together.
            return AsOne(
                Group("above water", 0, 45, 330, 170, new Mask(), Pic("🐧", 0, -60, 250).Floating().Turned(way * 40)),
                Scenic.Stroke("M -150 0 Q -115 -26 -75 0 T 0 0 T 75 0 T 150 0", 15, Color.White).At(0, -38),
                Scenic.Stroke("M -100 0 Q -70 -18 -40 0 T 20 0 T 80 0", 9, "#FFFFFFA0").At(10, -66)).At(at.X, at.Y).Moves(at.X + way * 50, at.Y, .1f, 3);
        }
    }

    public Node V9()
    {
        // A node that an Instead names later needs a variable, because both places must mean the
        // same object. Some form chains: slim gives way to tight at two words, and tight to
        // another Panda at four.
        Node slim = Friend("panda", -60, Pose.Stand, 1.4f).Round(.92f), tight = Panda(-60, Pose.Shoulders, .62f, 1.4f),
            awake = Friend("🐾🦁", -290, Pose.Sit, 1.3f), parasol = Pic("⛱️", 60, 30, 760),
            land = RoundTheIce(-180, 0, Friend("🐧", 0, Pose.Wave, .9f, 0).Floating()), some = RoundTheIce(-180, 2), alone = Friend("🦘", -330, Pose.Jump, 1.2f),
            walker = Friend(Bison, 130, Pose.Stand, 1.3f), stays = Friend(Llama, 60, Pose.Stand, 1.4f);
        // The number in a With counts words of its own sentence: in "There are seven continents."
        // the 7 comes at three. Each number is lower than its sentence's word count, so the
        // picture is whole before the last word; check this when a sentence gets shorter. The
        // number discs repeat the map's width 1480 and height 60: Asia's is at .245 * 1480 = 363
        // and 60 + .13 * 1480 = 252.
        return BuiltSentenceScenes.OnPages(new C9_L21_V9(), Place.Party, Grows.Cake, first: 2,
            ("Kangaroos live in Australia.",
                Outback(
                    With(2, Near("orange tent", 130, -160, 620)),
                    alone,
                    With(3, Friend("🦘", 130, Pose.Wave, .7f, -330))),
                Outback(Near("orange tent", 300, -120, 760), Friend("🦘", -330, Pose.Jump, 1.6f), Friend("🦘", 300, Pose.Wave, .9f, -330), Here("Australia", 700, 100))),
            ("Asia is bigger than Europe.",
                Islands(
                    Shape("Europe", "#4656CC", 360).At(-600, 130),
                    Shape("Asia", "#FFB84A", 820).At(60, 0).Sized(.6f).Floating().StridesTo(60, 0, 1.67f),
                    With(2, Friend("🐅", 60, Pose.Cheer, .5f, -60).Floating()),
                    With(3, Pic("👑", 60, 270, 170).Floating()),
                    With(4, Friend("🦔", -600, Pose.Stand, .4f, 60).Floating())),
                Islands(Shape("Asia", "#FFB84A", 900).At(160, 0), Shape("Europe", "#4656CC", 360).At(-600, 130), Friend("🐅", 160, Pose.Cheer, .8f, -60).Floating(), Friend("🦔", -600, Pose.Wave, .45f, 60).Floating())),
            ("Penguins swim round Antarctica.",
                Islands(
                    land,
                    With(2, new Instead { of = land }, some),
                    With(3, new Instead { of = some }, RoundTheIce(-180, 5))),
                Islands(RoundTheIce(0, 8, Pic("igloo", 0, 110, 300).Floating()).Sized(1.2f))),
            ("There are seven continents.",
                Page(Place.Space,
                    Friend("panda", -540, Pose.PointUp, 1.2f, -330).FacingRight(),
                    With(1, Pic(Globe(new(20, 20)), 100, 60, 560).Floating()),
                    With(2, Pic("🔭", -330, -250, 300)),
                    With(3, Text("7", 420, 100, 60, 500, 500, Color.White, weight: 800))),
                // One counts them.
                Islands(Map(1480).At(0, 60), AsOne(continents.Select((c, i) => Group("number", homes[c.Name].X * 1480, 60 + homes[c.Name].Y * 1480, 0, 0, Scenic.Oval(0, 0, 130, 130, Color.White), Text($"{i + 1}", 96, 0, 0, 130, weight: 800)).Comes(i * .15f))))),
            ("Lions sleep under trees in Africa.",
                Page(new Backdrop(Place.Desert, Mood.Evening),
                    With(3, parasol),
                    With(4, new Instead { of = parasol }, Pic("scenery/oak", 100, 130, 800)),
                    awake,
                    With(2, new Instead { of = awake }, Sleeper(-330, .95f), Pic("💤", -120, 110, 200).Floating()),
                    With(5, Sleeper(290, .55f))),
                Page(new Backdrop(Place.Desert, Mood.Night), Pic("scenery/oak", 130, 130, 860), Sleeper(-330, 1.1f), Sleeper(560, .9f), Pic("💤", -100, 130, 230).Comes(.4f))),
            ("Bison walk across North America.",
                Page(Place.Hills,
                    walker.StridesTo(-330, Ground),
                    With(2, Pic("💨", 330, -200, 230).Floating()),
                    With(3, Friend(Bison, 260, Pose.Stand, .7f, -380))),
                Page(Place.Hills, Pic(Bison, 900, -150, 520).Moves(430, -150, 0, 3), Pic(Bison, 500, -150, 700).Moves(-160, -150, 0, 3))),
            ("Llamas come from South America.",
                Page(Place.Mountains,
                    With(3, Pic("🏔️", -330, 100, 860)),
                    stays,
                    With(2, Pic("🧳", -330, -270, 280))),
                Page(Place.Mountains, Pic("🏔️", -330, 100, 960), Friend(Llama, 100, Pose.Cheer, 1.7f), Pic("🧳", -430, -250, 330), Here("South America", 700, 100))),
            ("Panda's jacket is too small.",
                Icy(Mood.Day,
                    slim,
                    With(2, new Instead { of = slim }, tight),
                    With(3, Friend("🐧", -540, Pose.PointUp, .9f, -400)),
                    With(4, new Instead { of = tight }, Panda(-60, Pose.Shoulders, .92f, 1.4f).Feels(Feeling.Effort), Button(-60, -80, -540, 60))),
                Icy(Mood.Day, Panda(-60, Pose.Clap, .92f, 1.4f), Friend("🐧", -330, Pose.Hug, .9f, -400), Friend("🐧", 240, Pose.Hug, .9f, -400))));
    }
}

/// <summary>Its child comes as soon as so many words of the sentence are found.</summary>
public sealed class BringsWordByWord : Component
{
    public int words;

    protected override void OnFrame()
    {
        // Without a C9_L21_V9 above it the child stays hidden. Nothing is remembered: Show is
        // called again on each frame once the count is reached, and a falling count hides nothing.
        // Only the first child counts, so With has to fold its pieces into one node.
        if (Node.Above<C9_L21_V9>() is { } part && part.count >= words) Node.Children[0].Show();
    }
}
