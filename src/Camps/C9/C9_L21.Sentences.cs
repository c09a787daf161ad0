namespace Kestova.Camps;

// Each word of a sentence brings something into its picture.
public sealed partial class C9_L21
{
    /// <summary>So many words are found, and this comes.</summary>
    static Node With(int words, params IEnumerable<IPiece?> comes) => AsOne(new BringsWordByWord { words = words }, Later(AsOne(comes)));

    // In soft sand.
    static Node Sleeper(float x, float size, float y) => AsOne(Friend("🐾🦁", x, Pose.Sleep, size, y), Scenic.Oval(x + 50 * size, y - 66 * size, 700 * size, 100 * size, "#F4BE80", "#E6A868"));

    public Node V9()
    {
        Node slim = Friend("panda", -60, Pose.Stand, 1.4f).Round(.92f), tight = Panda(-60, Pose.Shoulders, .62f, 1.4f),
            awake = Friend("🐾🦁", -330, Pose.Sit, 1.3f), parasol = Pic("⛱️", 60, 30, 760),
            dry = Friend("🐧", -60, Pose.Wave, 1, 60).Floating(), alone = Friend("🦘", -330, Pose.Jump, 1.2f),
            walker = Friend(Bison, 130, Pose.Stand, 1.3f), stays = Friend(Llama, 60, Pose.Stand, 1.4f);
        return BuiltSentenceScenes.OnPages(new C9_L21_V9(), Place.Party, Grows.Cake, first: 2,
            ("Kangaroos live in Australia.",
                Outback(
                    With(2, Near("orange tent", 130, -160, 620)),
                    alone,
                    With(3, Friend("🦘", 130, Pose.Wave, .7f, -330))),
                Outback(Near("orange tent", 300, -120, 760), Friend("🦘", -330, Pose.Jump, 1.6f), Friend("🦘", 300, Pose.Wave, .9f, -330), Here("Australia", 700, 100))),
            ("Asia is bigger than Europe.",
                Islands(
                    Shape("Asia", "#FFB84A", 820).At(60, 0).Sized(.3f).StridesTo(60, 0, 3.33f),
                    With(2, Friend("🐅", 60, Pose.Cheer, .6f, -90).Floating()),
                    With(3, Pic("👑", 60, 300, 200).Floating()),
                    With(4, Shape("Europe", "#4656CC", 330).At(-600, 130))),
                Islands(Shape("Asia", "#FFB84A", 900).At(160, 0), Shape("Europe", "#4656CC", 360).At(-600, 130), Friend("🐅", 160, Pose.Cheer, .8f, -60).Floating(), Friend("🦔", -600, Pose.Wave, .45f, 60).Floating())),
            ("Penguins swim round Antarctica.",
                Islands(
                    Shape("Antarctica", Color.White, 560).At(-60, 0),
                    dry,
                    With(2, new Instead { of = dry }, Pic("💦", -480, 60, 230).Floating(), Pic("🐧", -480, -60, 330).Floating().Turned(-20)),
                    With(3, Pic("🐧", -60, 360, 300).Floating().Turned(70), Pic("🐧", 340, 0, 300).Floating().Turned(160))),
                Islands(Shape("Antarctica", Color.White, 520).At(-60, 40),
                    Group("ring", -60, 40, 0, 0, Enumerable.Range(0, 8).Select(i => Pic("🐧", MathF.Cos(i * MathF.Tau / 8) * 370, MathF.Sin(i * MathF.Tau / 8) * 370, 250).Floating())).Turns(-360, 0, 8))),
            ("There are seven continents.",
                Page(Place.Space,
                    Friend("panda", -540, Pose.PointUp, 1.2f, -330).FacingRight(),
                    With(1, Pic("🌍", 100, 60, 560).Floating()),
                    With(2, Pic("🔭", -330, -250, 300)),
                    With(3, Text("7", 420, 100, 60, 500, 500, Color.White, weight: 800))),
                // One counts them.
                Islands(Map(1560).At(0, 80), AsOne(continents.Select((c, i) => Group("number", homes[c.Name].X * 1560, 80 + homes[c.Name].Y * 1560, 0, 0, Scenic.Oval(0, 0, 130, 130, Color.White), Text($"{i + 1}", 96, 0, 0, 130, weight: 800)).Comes(i * .15f))))),
            ("Lions sleep under trees in Africa.",
                Page(new Backdrop(Place.Desert, Mood.Evening),
                    With(3, parasol),
                    With(4, new Instead { of = parasol }, Pic("scenery/oak", -60, 100, 1100)),
                    awake,
                    With(2, new Instead { of = awake }, Sleeper(-330, 1.15f, -270), Pic("💤", -130, 130, 200).Floating()),
                    With(5, Sleeper(250, .75f, -370))),
                Page(new Backdrop(Place.Desert, Mood.Night), Pic("scenery/oak", -60, 60, 1100), Friend("🐾🦁", -330, Pose.Sleep, 1.2f), Friend("🐾🦁", 420, Pose.Sleep, 1, -400), Pic("💤", 60, 60, 230).Comes(.4f))),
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
        if (Node.Above<C9_L21_V9>() is { } part && part.count >= words) Node.Children[0].Show();
    }
}
