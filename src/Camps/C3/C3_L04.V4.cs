/*
 * Tells a picture story in which two friends talk about riding while their bus drives off. V4
 * gives TalkInPictures an opening picture without words, then a tuple for each spoken line: the
 * speaker with an optional mood, the line, and its picture. Road and Car come from the same class;
 * BusStop is used only here.
 */
namespace Kestova.Camps;

// Jun and Fox wait for a bus that stands right behind them.
public sealed partial class C3_L04
{
    /// <summary>
    /// Ground is where the pole's foot stands. The pole is .8 of size high with its middle .4 above
    /// the ground, so its top is where the sign is centred: ground -240 and size 430 put the sign
    /// at 104.
    /// </summary>
    static Node BusStop(float x, float ground, float size) => AsOne(
        Box(x, ground + size * .4f, size * .05f, size * .8f, 8, "#8A93A6", "#5C6478"),
        Pic("🚏", x, ground + size * .8f, size * .5f));

    /// <summary>
    /// Moves names the place to end at, and for a car that is its middle, not its wheels. The
    /// leaving bus has ground -250 and size 560, so its middle is -250 + 224 = -26, the y it moves
    /// to. Change ground or size alone and it would climb or sink as it drives.
    /// </summary>
    public Node V4() => TalkInPictures(
        // They were faster.
        Road(new(Place.Beach, Mood.Evening), 1.2f, 0, 120,
            Car("our bus", 430, -240, 760),
            BusStop(-800, -240, 430),
            Friend("fox", -560, Pose.Eat, .75f, -420, "🍦").Feels(Feeling.Yummy),
            Friend("jun", -190, Pose.Eat, .75f, -420, "🍦").Feels(Feeling.Yummy)),
        ("jun", "Fox, can you ride a bike?", View(Place.Street, 1.3f, 200, 60,
            BusStop(-760, -370, 620),
            Friend("jun", -450, Pose.Ask, .95f, -400),
            Friend("fox", 430, Pose.RideABike, .7f, -230))),
        ("fox happy", "Yes, I can! I'm very fast.", Road(new(Place.Street), 1.7f, -300, 160,
            Friend("🐕", -690, Pose.Run, .8f, -300).Mirrored(),
            Pic("💨", 640, -200, 320),
            Bike.Ridden("fox", 60, -60, 640, parts).Mirrored().Turned(6))),
        // It is larger than both.
        ("jun", "Can you ride a motorbike?", View(Place.Street, 1.5f, 100, 60,
            Car(Motorbike, 420, -440, 1150),
            Friend("jun", -700, Pose.Point, .9f, -400),
            Friend("fox", -330, Pose.Stand, .7f, -410).Feels(Feeling.Surprised).Looks(8, 8))),
        ("fox shy", "No, I can't. I'm too small.", View(Place.Street, 1.9f, -200, 100,
            Friend("fox", 130, Pose.Sit, .62f, 45).Floating().Feels(Feeling.Shy),
            Car(Motorbike, 60, -470, 1350))),
        ("jun bored", "Where is the bus?", View(Place.Street, 1.3f, -100, 60,
            Car("our bus", 190, -270, 1000),
            Friend("jun", -640, Pose.UseATelescope, .85f, -410).Mirrored(),
            Friend("fox", -280, Pose.Think, .85f, -440).Mirrored().Feels(Feeling.Bored))),
        ("fox surprised", "It's on the road. Look! There it goes.", Road(new(Place.Hills), 1.2f, 0, 100,
            Car("our bus", 60, -250, 560).Moves(-480, -26, .3f, 4),
            Pic("💨", 430, -210, 170),
            Friend("fox", 620, Pose.Point, 1.1f, -480))),
        ("jun", "Oh no! That was our bus!", View(Place.Hills, 1.8f, 200, 0,
            Car("our bus", -620, -170, 300),
            Friend("jun", 190, Pose.Shout, 1.8f, -760))),
        // Mouse can't believe it.
        ("fox happy", "Sit on my bike, Jun. Beep, beep!", Road(new(Place.Beach, Mood.Evening), 1.3f, 100, 120,
            Car("our bus", 480, -200, 820),
            Group("ride", 330, -90, 0, 0,
                Bike.Ridden("fox", 0, 0, 620, parts).Mirrored(),
                Pic("bike seat", 225, 0, 170),
                Friend("jun", 225, Pose.Sit, .95f, -115)).Moves(-330, -90, .2f, 2.4f))));
}
