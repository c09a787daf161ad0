/*
 * Lets Mei and Jun talk in a bedroom, with a new picture for each line, after a first one without
 * words in which both are asleep. The room fills up as they go: Raining drops toys from the shelf
 * that the ball hits, and Toys heaps up more of them in the later pictures, until nobody wants to
 * tidy. Nothing is kept from one picture to the next, so the growing mess is just the numbers
 * given to Toys in each view.
 */
namespace Kestova.Camps;

// Everything that Jun can do ends up on the floor.
public sealed partial class C3_L05
{
    /// <summary>
    /// Toys picks from this list by (i * 5 + row * 7) % Length, without chance, so a heap looks the
    /// same each time: four in the bottom row are 0, 5, 10 and 3, that is teddy, kite, trumpet and
    /// train. With 12 toys, steps of 5 repeat none within a row. A length that 5 divides would
    /// bring repeats soon, and any new length changes all the heaps. The tilt is worked out in the
    /// same way and stays between -30 and 29.
    /// </summary>
    static readonly Sprite[] toys = ["🧸", "📚", "⚽", "🚂", "🧩", "🪁", "🎲", "🚗", "🦖", "🪀", "🎺", "🚀"];

    /// <summary>Toys on top of each other, fewer in each row.</summary>
    static Node Toys(float x, float y, float size, int wide, int rows) => AsOne(Enumerable.Range(0, rows).Reverse().SelectMany(row =>
        SideBySide(wide - row, size * .72f).Select((side, i) => Pic(toys[(i * 5 + row * 7) % toys.Length], x + side, y + row * size * .5f, size).Turned((i * 67 + row * 31) % 60 - 30))));

    /// <summary>
    /// The toy drifts 40 to the right while it falls and turns, all within .7 seconds. The bounce
    /// is heard at .6, just before it lies still: a toy dropped at 1 sounds at 1.6 and lands at
    /// 1.7.
    /// </summary>
    static Node Raining(Sprite toy, float x, float from, float to, float size, float at) =>
        Pic(toy, x, from, size).Moves(x + 40, to, at, .7f).Turns(140, at, .7f).Sounds("fx:bounce", at + .6f);

    /// <summary>
    /// The times within a picture tell what causes what. In the kick the ball reaches the shelf at
    /// .6, the shelf tips from .5, and the toys fall at .6, .8, 1 and 1.2. When Jun carries Mei,
    /// box and both friends are joined by AsOne, so one move takes them along, and it repeats the
    /// height 110 to keep him level. The last heap is laid out before Jun, who sleeps on top of it.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Bedroom, Mood.Night, 1.3f, 0, 0,
            Pic("🌙", -560, 330, 170),
            Toys(-560, -330, 300, 4, 2),
            Toys(620, -330, 300, 4, 2),
            Friend("jun", -540, Pose.Sleep, 1, -190),
            Friend("mei", 640, Pose.Sleep, .9f, -190),
            // Somebody tidies up after all.
            AsOne(Carrying("mouse", .7f, -440), Pic("🚂", 0, -15, 360)).Moves(90, 0, .3f, 4)).Bare(),
        ("mei", "I can jump. Can you?", View(Place.Bedroom, 1.3f, 0, 60,
            Near("bed", 60, -190, 1250),
            Friend("jun", -720, Pose.Head, .9f, -420).FacingRight().Feels(Feeling.Surprised).Looks(8, 8),
            Pic("🧸", 400, 60, 230).Bobs(0, 190, .3f, .4f).Bobs(0, 190, 1.2f, .4f),
            Friend("mei", 60, Pose.Jump, .85f, -80).AtIt().Feels(Feeling.Happy).Bobs(0, 50, .1f, .4f).Bobs(0, 50, 1, .4f)).Bare()),
        // Teddy has jumped highest.
        ("jun", "Yes, I can!", View(Place.Bedroom, 1.62f, 0, -330,
            Near("fairy lights", 480, 300, 900).Wobbles(4, .6f),
            Pic("🧸", 480, 210, 260).Turned(160).Wobbles(8, .6f),
            Friend("jun", -80, Pose.Jump, 1.3f, -330).AtIt().Feels(Feeling.Laughs).Bobs(0, 90, .1f, .5f),
            Friend("mei", -640, Pose.Clap, 1, -560).Looks(8, 8)).Bare()),
        ("mei", "Can you kick a ball?", View(Place.Bedroom, 1.5f, 200, 40,
            Near("toy shelf", 600, 30, 640),
            Friend("jun", 190, Pose.Stand, .75f, -290).Feels(Feeling.Happy),
            Friend("mei", -400, Pose.Hold, 1.7f, -740, "⚽").FacingRight().Feels(Feeling.Happy)).Bare()),
        ("jun", "Yes, I can! Very high.", View(Place.Bedroom, 1.4f, -200, 0,
            Near("toy shelf", -430, 90, 860).Turns(14, .5f, .3f),
            Friend("jun", 480, Pose.Kick, 1.3f, -400).AtIt(),
            Pic("⚽", 80, -100, 250).Moves(-330, 380, .1f, .5f).Turns(-200, .1f, .5f),
            Raining("📚", -700, 420, -290, 240, .6f),
            Raining("🧩", -480, 380, -250, 190, .8f),
            Raining("🚂", -300, 400, -300, 240, 1),
            Raining("🦖", -90, 330, -250, 220, 1.2f)).Bare()),
        ("mei", "Can you carry me?", View(Place.Bedroom, Mood.Evening, 1.3f, 100, 60,
            Friend("jun", 500, Pose.Think, 1, -360).Looks(-8),
            Pic("open-box", -150, -220, 620).Floating(),
            Friend("mei", -150, Pose.Wave, 1, -270).InAHole().FacingRight().Feels(Feeling.Happy),
            Toys(-640, -330, 230, 3, 2),
            Toys(330, -400, 210, 4, 1)).Bare()),
        ("jun", "Yes, I can. I'm strong!", View(Place.Bedroom, Mood.Evening, 1.5f, -200, 0,
            AsOne(
                Pic("open-box", 0, 120, 360),
                Friend("mei", 0, Pose.Cheer, .6f, 90).InAHole().Feels(Feeling.Laughs),
                Carrying("jun", .9f, -420)).Sized(1.2f).At(-60, 110).Moves(120, 110, .2f, 4),
            Toys(-600, -370, 300, 4, 2),
            Toys(680, -370, 300, 3, 2)).Bare()),
        ("mei", "Can you tidy your room?", View(Place.Bedroom, Mood.Evening, 1.3f, 0, 60,
            Friend("jun", 330, Pose.Head, 1.1f, -180).Feels(Feeling.Surprised),
            Toys(330, -330, 280, 6, 3),
            Friend("mei", -520, Pose.Point, 1.4f, -500).FacingRight()).Bare()),
        ("jun tired", "Oh … no, I can't. I'm so tired!", View(Place.Bedroom, Mood.Night, 1.6f, -200, 0,
            Toys(0, -330, 330, 7, 2),
            Friend("jun", 0, Pose.Sleep, 1.4f, -180).Feels(Feeling.Tired).Floating(),
            Pic("🧸", 200, 700, 260).Moves(200, 250, .8f, .4f)).Bare()));
}
