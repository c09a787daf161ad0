/*
 * Builds the counting story of the train: an opening picture, a page for each number from one to
 * five, and two pictures of a bus that drives off. The part finds these by child index, with the
 * opening at 0 and section n at n + 1, and it goes back to the opening after each number. On the
 * number pages a mouse counts aloud in figures while the things arrive, and both take their times
 * from EachCounts. Colours and dot patterns are looked up by the number less one, so a number
 * looks the same wherever it turns up.
 */
namespace Kestova.Camps;

// A train brings one to five, and each wagon has a page of its own. A mouse is on all of them and wears the number.
public sealed partial class C1_L02
{
    /// <summary>
    /// PaintStars registers the stars under these names and ThreeStars asks for them, so both have
    /// to use the constants.
    /// </summary>
    const string AwakeStar = "star with a smile", SleepyStar = "star that sleeps";

    /// <summary>
    /// The time between one count and the next, shared by the mouse's numbers and the arriving
    /// things. With separate values they would drift apart.
    /// </summary>
    const float EachCounts = .45f;

    [ModuleInitializer]
    internal static void PaintStars()
    {
        foreach (var (name, eyes, mouth) in new[]
        {
            (AwakeStar, "M 212 250 v 22 M 300 250 v 22", "M 226 308 Q 256 338 286 308"),
            (SleepyStar, "M 192 262 q 20 18 40 0 M 280 262 q 20 18 40 0", "M 246 318 q 10 12 20 0"),
        }) Sprite.Paint(name, 512, canvas =>
        {
            // The star goes on the canvas first and the face over it; the other way round the star
            // would cover the face.
            Drawn.Put(canvas, "⭐", 0, 0, 512);
            foreach (var x in new[] { 178, 334 }) Drawn.Line(canvas, $"M {x} 304 h .1", "#FF9E6B", 40);
            Drawn.Line(canvas, eyes, "#5A3418", 20);
            Drawn.Line(canvas, mouth, "#5A3418", 12);
        });
    }

    public Node V1()
    {
        var part = new C1_L02_V1();
        // Five lines for the numbers and one for the end. The part takes the last line as the sign
        // to close, so a line added after it would move the ending.
        Tell(part,
            "One. One bus!", "One, two. Two ducks!", "One, two, three. Three stars!", "One, two, three, four. Four fish!",
            "One, two, three, four, five. Five flowers!", "Bye-bye!");
        // The order is fixed by the part: 0 is the train, 1 to 5 are the numbers, 6 is shown with
        // "Bye-bye!" and 7 follows half a second later.
        var scene = Scene(part, new Backdrop(Place.Mountains), Train(), OneBus(), TwoDucks(), ThreeStars(), FourFish(), FiveFlowers(), DrivesOff(.8f), DrivesOff(.65f));
        // Everything starts hidden, because the part shows just the picture it needs and hides it
        // again.
        foreach (var child in scene.Children) child.Hide();
        // Added after the loop, the ground and the tracks aren't hidden with the pictures, and
        // coming last they don't shift the numbers of the pages.
        scene.Add(AnswersInPictures.Behind(Oval(0, -420, 2600, 330, "#E2B67C", "#B98552"), Stretched("scenery/tracks", 0, -296, 1960, 60)));
        return scene;
    }

    /// <summary>
    /// The whole train waits at -2200, out of sight, until Init lets it come in. Its wagons are 305
    /// apart, from -470 for number one to 750 for number five.
    /// </summary>
    static Node Train() => Group("opening", -2200, 0, 0, 0,
    [
        Pic("☁️", -690, 320, 220).Bobs(-40, 30, .2f, 1),
        Pic("☁️", -820, 190, 150).Bobs(-30, 30, .5f, 1),
        Friend("mouse", -685, Pose.Wave, .65f, -5).Floating(),
        Pic("🚂", -790, -120, 380).Floating(),
        .. things.Select((thing, i) => Wagon(thing, i, -470 + i * 305)),
    ]);

    // Its load lies as the dots of a die.
    static Node Wagon(Sprite thing, int i, float x)
    {
        // The mouse takes the same colour for the same number, so wagon three and the three on her
        // belly match.
        var color = Balloons.Colours[i];
        // The load is listed before the wagon's side, which hides its lower part. The dots of the
        // die are drawn together to .31: the two ducks at -205 and 205 end up about 64 to each
        // side.
        return AsOne(
        [
            .. dice[i].At.Select(at => Pic(thing, at.X * .31f, at.Y * .31f + (i < 2 ? 40 : 105), dice[i].Size * (i == 0 ? .42f : .37f))),
            Cut("M -140 0 H 140 L 124 190 Q 122 200 110 200 H -110 Q -122 200 -124 190 Z", 10, color.Lighter(.1f), color.Darker(.12f)).At(0, -40),
            Box(0, -44, 296, 30, 15, color.Lighter(.3f), color),
            Text($"{i + 1}", 170, 0, -142, 240, 200, Color.White, weight: 800),
            .. new[] { -80, 80 }.SelectMany(wheel => new[] { Oval(wheel, -252, 84, 84, "#5A4A5E", "#33283C"), Oval(wheel, -252, 34, 34, "#FFE9A8", "#E2A93C") }),
        ]).At(x, 0);
    }

    /// <summary>A mouse with a number before her belly.</summary>
    static Node MouseWith(int number, float x, float y, float size, Pose pose) => MouseWith(x, y, size, pose, number, [number]);

    /// <summary>The same, and she counts everyone who comes.</summary>
    static Node MouseCounts(int to, float x, float y, float size, Pose pose = Pose.Cheer) => MouseWith(x, y, size, pose, to, [.. Enumerable.Range(1, to)]);

    /// <summary>
    /// The last number decides the colour and stays on; the ones before it give way. The list
    /// therefore has to end with that same number.
    /// </summary>
    static Node MouseWith(float x, float y, float size, Pose pose, int last, int[] counted)
    {
        var mouse = Friend("mouse", x, pose, size, y);
        // The circle and its digits are measured by the mouse's height, so they stay on her belly
        // at any size.
        var (tall, middle, color) = (mouse.Height, y + mouse.Height * .27f, Balloons.Colours[last - 1]);
        return AsOne(
        [
            mouse.Floating(),
            Oval(x, middle, tall * .56f, tall * .56f, Color.White, "#E4ECF7").Edged(tall * .03f, color),
            .. counted.Select((number, i) =>
            {
                // All digits lie on the same spot and take turns. Up to three, the 1 leaves at
                // .45, the 2 is there from .45 to .9, and the 3 comes at .9 and stays.
                var written = Text($"{number}", tall * .44f, x, middle, tall * .6f, tall * .6f, color, weight: 800);
                if (i > 0) written.Comes(i * EachCounts);
                return number < last ? written.Leaves((i + 1) * EachCounts) : written;
            }),
        ]);
    }

    /// <summary>
    /// The place belongs to the group, so whatever is handed in should sit at 0, 0 itself.
    /// </summary>
    static Node Counts(int i, float x, float y, Node one)
    {
        var comes = Group("one more", x, y, 0, 0, one);
        // The first thing is there from the start and makes no sound. The others pop in just when
        // the mouse's digit changes, the fifth at 1.8.
        return i == 0 ? comes : comes.Comes(i * EachCounts).Sounds("fx:pop", i * EachCounts);
    }

    // It has to wait for a snail.
    static Node OneBus() => Page(Place.Street,
        Pic("🚌", 1500, 70, 1120).Moves(330, 70, 0, .7f).Floating(),
        MouseCounts(1, -640, -330, 1.3f, Pose.Refuse),
        Friend("🐌", -190, Pose.Stand, .8f, -350).Moves(-290, -350, 0, 3));

    /// <summary>
    /// The swell comes after the ducks and before the mouse, so it washes over their feet but not
    /// over her.
    /// </summary>
    static Node TwoDucks() => Page(Place.River,
        Stretched("scenery/sea", 0, -260, 1960, 620),
        Counts(0, -350, -330, Friend("🦆", 0, Pose.Stand, 2, 0).Floating()),
        Counts(1, 350, -300, Friend("🦆", 0, Pose.Stand, 2, 0).Floating()),
        Pic("scenery/swell", 0, -430, 2300),
        MouseCounts(2, 770, -330, .9f),
        Pic("scenery/reeds", -830, -180, 760));

    /// <summary>
    /// Star and 💤 are joined into one, so that they arrive together as the third count.
    /// </summary>
    static Node ThreeStars() => Page(Place.Space,
        Pic("🌙", -560, 60, 800),
        MouseCounts(3, -560, -150, .9f),
        Counts(0, -80, 170, Pic(AwakeStar, 0, 0, 460).Turned(8)),
        Counts(1, 300, -90, Pic(AwakeStar, 0, 0, 460).Turned(-10)),
        Counts(2, 680, 170, AsOne(Pic(SleepyStar, 0, 0, 460), Pic("💤", 190, 180, 130))));

    // One looks out of their bowl.
    static Node FourFish() => Page(Place.LivingRoom,
        Friend("🐱", 0, Pose.Stand, 3, -1280).Feels(Feeling.Hungry).Looks(-4, -5),
        Box(0, 0, 1960, 1120, 0, "#A8F0FF30", "#2E9FE060"),
        Oval(0, -560, 2200, 460, "#FFE7A8", "#E8B868"),
        Counts(0, -650, 170, Pic("🐟", 0, 0, 370).Mirrored()),
        Counts(1, 650, 210, Pic("🐟", 0, 0, 370)),
        Counts(2, -500, -190, Pic("🐟", 0, 0, 370).Mirrored()),
        Counts(3, 430, -190, Pic("🐟", 0, 0, 370)),
        MouseCounts(4, 800, -370, .9f));

    static Node FiveFlowers()
    {
        (float X, float Y)[] back = [(180, 340), (360, 300), (500, 190), (330, 130), (480, 20)];
        // The flowers come after the hedgehog so that they lie on his back, and the order of their
        // places is the order of counting.
        return Page(Place.Meadow,
        [
            Friend("🦔", 130, Pose.Stand, 2.2f, -400),
            .. back.Select((at, i) => Counts(i, at.X, at.Y, Pic("🌸", 0, 0, 200))),
            MouseCounts(5, -690, -340, 1),
            Pic("scenery/wildflowers", 800, -430, 700),
        ]).Calm();
    }

    // It gets smaller, and the mouse has the best seat.
    static Node DrivesOff(float size) => Page(Place.Hills, Mood.Evening,
        Cut("M -620 0 C -300 -240 -90 -330 -60 -480 H 60 C 90 -330 300 -240 620 0 Z", 10, "#F3D7B0", "#C99A82").At(0, -560),
        AsOne(Friend("mouse", 0, Pose.Wave, .75f, 375).Floating(), BackOfBus()).Sized(size).At(0, 60 - 200 * (size - .5f)));

    // Fox and Pip look out of the last window.
    static Node BackOfBus() => Group("bus", 0, 0, 900, 860,
    [
        .. new[] { -270, 270 }.Select(x => Flat("wheel", x, -330, 130, 150, "#2F3A55", 40)),
        Panel("back", 0, 30, 860, 740, "#FFB04A"),
        Flat("roof", 0, 372, 760, 40, "#F08A1E", 20),
        Group("window", 0, 110, 720, 400,
            new Shape { Color = "#DDF3FF", Bottom = "#A9DCF7", Radius = 60 },
            new Mask { Radius = 60 },
            Friend("fox", -170, Pose.Wave, .92f, -370),
            Friend("pip", 190, Pose.Wave, 1.1f, -370)),
        .. new[] { -350, 350 }.Select(x => Pill("light", x, -180, 90, 90, Color.Yellow)),
        Flat("plate", 0, -190, 330, 100, Color.White, 22),
        Text("1 2 3 4 5", 62, 0, -190, 320, 90, weight: 800).Meant(),
        Flat("bumper", 0, -305, 900, 56, "#56637F", 28),
    ]);
}
