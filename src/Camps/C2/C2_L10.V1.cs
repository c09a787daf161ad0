/*
 * Stages the telephone story as six large views, with close figures, moods of light and a
 * smartphone whose screen shows Pip at home. V1 pairs each exchange of lines with one view and
 * builds the repeated things through small helpers, so that paper and phone look alike wherever
 * they return. Changes within a view are timed by hand, and values that belong together, such as
 * one figure leaving and its double coming, must be changed together.
 */
namespace Kestova.Camps;

// Who answers isn't always who was called.
public sealed partial class C2_L10
{
    /// <summary>
    /// Everything is a multiple of size, so the paper grows as a whole: 300 gives a sheet of 930 by
    /// 390, and 360 gives 1116 by 468.
    /// </summary>
    static Node Number(float x, float y, float size) => Panel("paper", x, y, 3.1f * size, 1.3f * size, "#FFF6E0",
        Pic("👵🏻", -.95f * size, 0, .85f * size), Text("5 2 0", size * .72f, .5f * size, 0, 2 * size, weight: 800));

    /// <summary>
    /// A change of pose is often made with two figures in one place: the sleeping bear leaves at
    /// 2.8, just when the one with the phone comes, and Pip changes in the same way at 2.6. The red
    /// ring is placed by hand at 381 around the zero of a paper of size 360, so it must be moved if
    /// that paper is. In the last view Pip stands in front of the phone instead of being passed
    /// into it as in PipCalls, and flies on from 2.7.
    /// </summary>
    public Node V1() => Story(
        ([("pip happy", "I'm calling Grandma. I have her number!")],
            View(new(Place.LivingRoom) { Without = Furnishing.All }, 1.5f, 0, 60,
                Friend("pip", -420, Pose.Cheer, 1.6f, -560).Feels(Feeling.Happy).Does(Pose.Phone, 1.7f),
                Plank(0, -430, 1960, 340),
                Number(370, -70, 300).Wobbles(4, 1),
                Friend("🐁", 650, Pose.Sit, .9f, 120).Floating())),
        ([("pip", "Hello, this is Pip. Grandma?"), ("🐵 hungry", "Hello! This is the zoo. Do you have a banana?")],
            View(Place.Zoo, 1.4f, -200, 60,
                Friend("🐘", 780, Pose.Stand, 1.2f, -330).Looks(-8),
                Friend("🐵", 190, Pose.Phone, 1.35f, 470).Turned(180).Floating(),
                Stroke("M 1000 -400 C 700 -470 300 -420 -250 -470", 70, "#9A6A4C", "#6E4434"),
                Pic("scenery/bough", 560, 480, 900),
                PipCalls(-600, Feeling.Surprised))),
        ([("pip", "Sorry, wrong number! Hello, Grandma?"), ("👩🏻‍⚕️", "Hello, this is the vet. Is your cat all right?")],
            View(new(Place.Hospital) { Without = Furnishing.All }, 1.4f, 200, 40,
                Friend("👩🏻‍⚕️", -360, Pose.Phone, 1.5f, -620),
                Friend("🐊", 180, Pose.Sit, 1.1f, -330).Feels(Feeling.Sad),
                Pic("🩹", 160, 190, 190).Turned(-20),
                Friend("🐦", 190, Pose.Stand, .5f, 270),
                PipCalls(660, Feeling.Worried))),
        ([("pip worried", "Sorry, wrong number! Hello, Grandma?"), ("bear tired", "Aaah! This is Bear. I'm asleep!")],
            View(Place.Cave, Mood.Night, 1.3f, 0, 0,
                Friend("bear", 270, Pose.SleepInBed, 1.45f, -380).AtIt().Leaves(2.8f),
                Friend("bear", 270, Pose.Phone, 1.6f, -640, wears: "nightcap").Feels(Feeling.Tired).Comes(2.8f),
                Friend("🦇", 790, Pose.Stand, .8f, 130),
                PipCalls(-600, Feeling.Worried))),
        ([("fox", "Read the number again, Pip! Five, two, zero."), ("pip surprised", "Zero! Not nine. Oh!")],
            View(new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.All }, 1.6f, 260, 0,
                Friend("fox", -480, Pose.Stand, 1.3f, -260).Looks(6, -8),
                Friend("pip", 440, Pose.Stand, 1.35f, -230).Looks(-4, -8).Feels(Feeling.Surprised, 3),
                Number(0, -200, 360),
                Oval(381, -197, 200, 260, Color.Clear).Edged(18, Color.Red).Comes(3))),
        // She can't wait.
        ([("grandma happy", "Hello, Pip! This is Grandma."), ("pip happy", "Hooray! It's you!")],
            View(Place.Kitchen, Mood.Evening, 1.4f, -200, 60,
                Friend("grandma", -430, Pose.Explain, 1.5f, -620).AtIt().Feels(Feeling.Happy).Looks(8, 2),
                Smartphone(380, 10, 1.2f, new(Place.LivingRoom, Mood.Evening)),
                Friend("pip", 390, Pose.Phone, 1.1f, -330).Feels(Feeling.Happy).Leaves(2.6f),
                Friend("pip", 390, Pose.Fly, 1.2f, -330).AtIt().Feels(Feeling.Laughs).Comes(2.6f).Moves(130, -300, 2.7f, .6f),
                Pic("💕", -60, 330, 220).Comes(3.2f))));

    /// <summary>
    /// The phone tilts by 5 when it stands left of the middle and by -5 otherwise, which includes
    /// 0. Pip's feeling changes at 3, after he has begun the call in his plain telephone pose.
    /// </summary>
    static Node PipCalls(float x, Feeling then) => Smartphone(x, 30, .95f, new(Place.LivingRoom), Friend("pip", 0, Pose.Phone, 1, -330).Feels(then, 3)).Turned(x < 0 ? 5 : -5);

    /// <summary>
    /// The window spans 25 to 275 across and -80 to 200 up, so it stays inside the wall, which ends
    /// at 320 to the side and 330 at the top, and below the roof that starts at 325.
    /// </summary>
    static Node House(int number, float x, Color wall) => Group($"house {number}", x, -20, 0, 0,
        Box(0, 0, 640, 660, 26, wall.Lighter(.2f), wall),
        Box(150, 60, 250, 280, 20, "#FFF1B8", "#FFD98A").Edged(20, Color.White),
        Cut("M -380 0 L 0 -190 L 380 0 Z", 30, "#E2704F", "#C2553A").At(0, 325),
        Panel("number", 0, 392, 130, 130, Color.Blue, Text($"{number}", 100, 0, 0, 120, 120, Color.White, weight: 800)));
}
