/*
 * Builds part eight of the lesson, a clock-setting quiz of ten sentences, and the picture that
 * closes it. V8 keeps sentence, hour and picture together in one local array and splits it into
 * the pictures and the problems of a C5_L01_V8, so the two lists agree by index. A tower of ten
 * stones, one for each sentence, stands in the same scene as the controls of the clock. AtHome
 * lays ten stones again, now as the walls of a house around a clock at twelve, and V8 hands that
 * picture to WithCounter.
 */
namespace Kestova.Camps;

// The big clock needs a home. Whoever does something in time brings a stone.
public sealed partial class C5_L01
{
    // Where they wait and then do something: the right half is the clock's.
    const float Waits = -600;

    /// <summary>
    /// The hour beside a sentence has to be the one its words name, because the answer is made from
    /// the number and not from the text. InTime gets the place, then one single node for the
    /// waiting, which is why several pieces there go through AsOne, and after it as many pieces for
    /// the doing as the picture needs.
    /// </summary>
    public Node V8()
    {
        // Waiting and doing both use this, so a friend stays on the same spot when the picture
        // changes. A caller gives x only to leave that spot, as the mouse does at -680 and the
        // sleeping bear at -440.
        static Node At(string who, Pose pose, Sprite? thing = null, float size = 1.15f, float x = Waits) => Friend(who, x, pose, size, NearFeet, thing);
        (string Line, int Hour, Node Picture)[] times =
        [
            ("Rabbit picks apples at six o'clock.", 6, Clocks.InTime(new(Place.Hills, Mood.Evening),
                AsOne(Near("oak", -330, 60, 1000), Pic("🍎", -430, 200, 150), Pic("🍎", -190, 230, 150), At("rabbit", Pose.Think)),
                Near("oak", -330, 60, 1000), At("rabbit", Pose.Pick), Friend("mouse", -190, Pose.Head, .8f, NearFeet), Pic("🍎", -190, 230, 170).Moves(-190, 10, .1f, .4f).Sounds("fx:bounce", .5f))),
            ("Pip brushes her teeth at seven o'clock.", 7, Clocks.InTime(new(Place.Bathroom),
                At("pip", Pose.Stand, size: 1.35f).Wears(Clothes.Pyjamas).Feels(Feeling.Tired),
                At("pip", Pose.BrushTeeth, size: 1.35f).Wears(Clothes.Pyjamas), Pic("🫧", -330, 40, 260).Comes(.1f), Pic("🫧", -820, 120, 210).Comes(.3f), Pic("🫧", -270, -220, 190).Comes(.5f))),
            ("Fox runs to school at eight o'clock.", 8, Clocks.InTime(new(Place.SchoolYard),
                AsOne(At("fox", Pose.Eat, "toast", 1.25f), Pic("🎒", -280, -310, 280)),
                ToSchool("fox", -800, 1.25f, NearFeet).Moves(-460, NearFeet, .1f, .8f))),
            ("Bear eats honey at ten o'clock.", 10, Clocks.InTime(new(Place.Forest),
                AsOne(At("bear", Pose.Think).Feels(Feeling.Hungry), Pic("beehive", -240, -260, 340)),
                At("bear", Pose.Eat, "🍯").Feels(Feeling.Yummy), Pic("beehive", -240, -260, 340), Pic("🐝", -260, 90, 210).Comes(.1f), Pic("🐝", -840, 130, 180).Comes(.3f))),
            ("Panda eats noodles at twelve o'clock.", 12, Clocks.InTime(new(Place.Restaurant),
                At("panda", Pose.Hold, "🍽️").Feels(Feeling.Hungry),
                At("panda", Pose.Eat, "🍜").Feels(Feeling.Yummy), Table(-225, NearFeet, 380, 190, "#FF9F7A"), Pic("🍜", -315, NearFeet + 265, 180).Comes(.3f), Pic("🍜", -135, NearFeet + 265, 180).Comes(.6f))),
            ("Mouse plays the drum at two o'clock.", 2, Clocks.InTime(new(Place.Theatre),
                AsOne(Friend("bear", -280, Pose.Stand, .8f, NearFeet).Feels(Feeling.Asleep), At("mouse", Pose.Hush, size: 1.2f, x: -680)),
                Friend("bear", -280, Pose.Ears, .8f, NearFeet).Feels(Feeling.Surprised), At("mouse", Pose.Drum, size: 1.2f, x: -680))),
            ("Pip comes home at three o'clock.", 3, Clocks.InTime(new(Place.Garden),
                AsOne(Near("open cottage", -500, 400, 1900), Friend("mum", -500, Pose.Listen, .95f, NearFeet)),
                Near("open cottage", -500, 400, 1900), Friend("mum", -560, Pose.Head, .95f, NearFeet).Feels(Feeling.Surprised), Friend("pip", -310, Pose.Shrug, .85f, NearFeet).Feels(Feeling.Shy),
                AsOne(SideBySide(3, 150).Select((x, i) => Friend("🐥", x - 310, Pose.Jump, .5f, NearFeet - 30).Bobs(0, 60, .1f + i * .2f))))),
            ("Every day Fox plays football at five o'clock.", 5, Clocks.InTime(new(Place.Playground),
                AsOne(At("fox", Pose.Hold, "⚽"), Friend("owl", -210, Pose.Read, .7f, NearFeet)),
                At("fox", Pose.Kick), Friend("owl", -210, Pose.Jump, .7f, NearFeet).Feels(Feeling.Surprised))),
            ("Bear is in bed at nine o'clock.", 9, Clocks.InTime(new(Place.Bedroom, Mood.Night),
                At("bear", Pose.Hold, "🧸").Wears(Clothes.Pyjamas).Feels(Feeling.Tired),
                At("bear", Pose.SleepInBed, size: .95f, x: -440))),
            ("I say good morning at eleven o'clock!", 11, Clocks.InTime(new(Place.Street, Mood.Night),
                At("owl", Pose.Stand, size: 1.3f).Feels(Feeling.Asleep),
                At("owl", Pose.Wave, size: 1.3f), Friend("pip", -200, Pose.Hush, .75f, NearFeet).Wears(Clothes.Pyjamas))),
        ];
        // An answer is written as hour,minute, so eight o'clock becomes "8,0". A new sentence
        // needs only a new row above, but the tower and AtHome count to ten by themselves and have
        // to grow with it if each sentence is to keep its stone.
        var part = new C5_L01_V8
        {
            itemsList = [.. times.Select(t => t.Picture)],
            problems = [.. times.Select(t => Ask(t.Line, $"{t.Hour},0"))],
        };
        // It grows beside the clock.
        var tower = Enumerable.Range(1, 10).Select(n => Named($"stone {n}", Box(885, -380 + n * 74, 136, 72, 20, Pastels[n % 5], Strong[n % 5].Lighter(.35f))).With(answer: n));
        // Stone n is centred at -380 + n * 74, so the first lies at -306 and the tenth at 360, and
        // with a height of 72 there is a gap of 2 between neighbours. Each one carries its number
        // as its answer, counted from 1.
        return WithCounter(On(Place.Hills, Scene(part, [.. part.itemsList, .. tower, .. Clocks.ToSet(part, 0, 15, 30, 45)])), part, AtHome())
            .Ends("owl", "It's twelve o'clock, and our clock is at home!");
    }

    // Two of them lie side by side, and they reach around the clock.
    static Node Stone(int n, float x, float foot) => Named($"stone {n}", Box(x + (n % 2 == 0 ? 195 : -195), foot + 75 + (n - 1) / 2 * 150, 386, 146, 26, Pastels[(n + n / 2) % 5], Strong[(n + n / 2) % 5].Lighter(.35f)));

    /// <summary>
    /// The stones lie in five rows of two. Integer division gives the row, (n - 1) / 2, so 1 and 2
    /// share row 0 and 9 and 10 share row 4, centred at 675. A stone is 146 high, which puts the
    /// top of the wall at 748, just under the roof at 750. A change to the size or number of the
    /// stones has to move the roof and the clock too.
    /// </summary>
    static Node AtHome() => View(Place.Street, Mood.Night, 1.2f, 0, 40,
        Pic("🌕", -660, 330, 210),
        AsOne(
        [
            Cut($"M {Point(-450, 0)} L {Point(0, -330)} L {Point(450, 0)} Z", 16, "#FF7A6B", "#C9443F").At(0, 750),
            .. Enumerable.Range(1, 10).Select(n => Stone(n, 0, 0)),
            Clock(12, 0, 0, 390, 640),
        ]).At(0, -400).Sized(.84f),
        Friend("owl", -770, Pose.Wave, 1.1f, -430),
        Friend("pip", -510, Pose.Cheer, .9f, -440).Wears(Clothes.Pyjamas),
        Friend("fox", 530, Pose.Clap, 1, -440).Wears(Clothes.Pyjamas),
        Friend("bear", 800, Pose.Stand, .85f, -410).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep));
}
