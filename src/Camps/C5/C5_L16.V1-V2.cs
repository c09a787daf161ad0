/*
 * Tells the baby's story in V1 and shows her things in V2, with a picture of its own for each
 * spoken line. Both hand PictureForEachLine.Story a row of scenes; a scene is a list of lines, and
 * a line is speaker, sentence and View. In V1 four helpers fail one after another, and the baby
 * laughs only at Fox's sneeze, for which Blossoms supplies the flying petals. In V2 the first line
 * of a scene names the thing and the second shows it in use. The views carry the plot, so moving a
 * line means moving its view with it.
 */
namespace Kestova.Camps;

// Milk, a song and a dance don't help. A sneeze does.
public sealed partial class C5_L16
{
    /// <summary>
    /// Her feeling in the views carries the plot: she cries at the end of the first four scenes,
    /// still cries at Fox's flowers, and laughs from the sneeze on. The helpers' own state is the
    /// joke, as when the lullaby sends Grandma and Dad to sleep but not her. When she refuses the
    /// bottle, it moves and turns in the same span, from .1 for .5, so it spins as it flies up
    /// above Dad at -430. In the last view Fox lies in the pram and she stands beside it. Speaks
    /// matches on the baby constant, so her lines must use it as speaker.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("mei", "This is my baby sister. She has tiny hands.", View(Place.Bedroom, Mood.Day, 1.5f, 0, 50, On("mei", -480, Pose.Point, 1.4f, Feeling.Proud).FacingRight(), InPram(baby, 300, 1.6f, Feeling.Happy))),
            (baby, "Wah! Wah! Wah!", View(Place.Bedroom, Mood.Day, 1.9f, 200, 50, On("mei", -640, Pose.Ears, 1.2f, Feeling.Surprised), InPram(baby, 240, 1.75f, Feeling.Cries, Pose.Ears, -540), Pic("💦", 760, 330, 230)))],
        [("dad", "Are you hungry? Here is your bottle.", View(Place.Kitchen, Mood.Day, 1.6f, -200, 50, On("dad", -440, Pose.Hold, 1.2f, Feeling.Happy, BabyBottle).FacingRight(), InPram(baby, 380, 1.5f, Feeling.Cries, Pose.Ears))),
            (baby, "Wah! Wah! Wah!", View(Place.Kitchen, Mood.Day, 1.5f, 0, 50, On("dad", -430, Pose.Shrug, 1.25f, Feeling.Surprised),
                Pic(BabyBottle, 250, 60, 340).Moves(-430, 440, .1f, .5f).Turns(100, .1f, .5f), InPram(baby, 400, 1.5f, Feeling.Cries)))],
        [("grandma", "She's tired. Let's sing a song for her.", View(Place.LivingRoom, Mood.Evening, 1.5f, 200, 50, Baby(-430, Pose.Eyes, Feeling.Cries, 1.5f), On("grandma", 380, Pose.Explain, 1.4f))),
            ("grandma", "Sleep, baby, sleep! The moon is in the sky.", View(Place.LivingRoom, Mood.Night, 1.8f, 0, 50, Window(540, 150, 460, 460, Landscape(new(Place.Hills, Mood.Night), .8f), Pic("🌙", 0, 30, 300)), On("grandma", -60, Pose.Sing, 1.5f), Pic("🎵", -560, 200, 230).Bobs(0, 40, .3f), On("dad", -700, Pose.Stand, 1.05f, Feeling.Asleep))),
            (baby, "Wah! Wah! Wah!", View(Place.LivingRoom, Mood.Evening, 1.4f, -100, 50, On("grandma", -600, Pose.SitOnTheGround, 1.25f, Feeling.Asleep),
                On("dad", 600, Pose.SitOnTheGround, 1.2f, Feeling.Asleep), Pic("💤", -330, 300, 190), Pic("💤", 880, 300, 190), Baby(0, Pose.Cheer, Feeling.Cries, 1.5f)))],
        [("mum", "Look, baby! I can dance with your rattle!",
            View(Place.Garden, Mood.Day, 1.4f, 100, 50, On("mum", -360, Pose.Dance, 1.2f, Feeling.Laughs, TheRattle), Pic("🎵", -800, 130, 230).Bobs(0, 40, .3f), InPram(baby, 440, 1.4f, Feeling.Surprised))),
            (baby, "Wah! Wah! Wah!", View(Place.Garden, Mood.Day, 1.7f, -100, 50, On("mum", -430, Pose.SitOnTheGround, 1.3f, Feeling.Tired), Pic(TheRattle, -60, -320, 260), InPram(baby, 420, 1.6f, Feeling.Cries, Pose.Ears)))],
        [("fox", "Hello! Here are some flowers for the baby.", View(Place.Park, Mood.Day, 1.5f, 0, 50, On("fox", -400, Pose.Hold, 1.4f, Feeling.Happy, "💐").FacingRight(), InPram(baby, 380, 1.45f, Feeling.Cries, Pose.Ears))),
            ("fox", "A … a … achoo!", View(Place.Park, Mood.Day, 1.6f, 200, 50, On("fox", -420, Pose.Sneeze, 1.45f, Feeling.Sneezes).FacingRight(), InPram(baby, 420, 1.5f, Feeling.Laughs), Blossoms(-200)))],
        [("mei", "She's laughing! Again, Fox! Again!",
            View(Place.Park, Mood.Evening, 1.8f, 0, 50, InPram(baby, 30, 1.6f, Feeling.Laughs, Pose.Cheer, -540), On("mei", -640, Pose.Clap, 1.3f, Feeling.Laughs), On("fox", 700, Pose.Hold, 1.2f, Feeling.Surprised, "💐"), Pic("🌸", -40, 440, 190))),
            ("fox", "Achoo! Can I go home now, please?", View(Place.Bedroom, Mood.Night, 1.5f, 100, 50, InPram("fox", 100, 1.7f, Feeling.Tired, Pose.Beg), Baby(-560, Pose.Cheer, Feeling.Laughs, 1.05f), On("mei", 720, Pose.Laugh, 1.1f)))])
        .Speaks(baby, with: "mouse");

    /// <summary>
    /// Nine petals burst from one point and fan out to the right. Petal i lands at x + 40 + 110i,
    /// and i * 5 % 3 gives 0, 2, 1 over and over, so the heights go 450, 350, 400 and the row looks
    /// scattered yet is the same at each showing. With x at -200 they land from -160 to 720. Starts
    /// are .03 apart, so the last sets off at .34 and lands at .94. The two blossoms take turns,
    /// five of one and four of the other. AsOne lets the caller place them as a single piece.
    /// </summary>
    static Node Blossoms(float x) => AsOne(Enumerable.Range(0, 9).Select(i => Pic(i % 2 == 0 ? "🌸" : "🌼", x, 0, 150).Moves(x + 40 + i * 110, 450 - i * 5 % 3 * 50, .1f + i * .03f, .6f)));

    // Fox must try everything first.
    public Node V2() => PictureForEachLine.Story(
        [("grandma", "This is the baby bottle.", View(Place.Kitchen, Mood.Day, 1.5f, 0, 50, On("grandma", -440, Pose.Point, 1.4f).FacingRight(), Pic(BabyBottle, 330, -40, 760))),
            ("grandma", "She drinks her milk from it.", View(Place.Kitchen, Mood.Day, 1.6f, 200, 50, Baby(-330, Pose.Drink, Feeling.Yummy, 1.5f, BabyBottle), On("fox", 400, Pose.Drink, 1.4f, Feeling.Yummy, BabyBottle)))],
        [("grandma", "This is her rattle.", View(Place.LivingRoom, Mood.Day, 1.6f, -100, 50, Baby(-430, Pose.Beg, Feeling.Happy, 1.45f), Pic(TheRattle, 330, -20, 760).Wobbles(12, .3f))),
            ("grandma", "Shake it, and she laughs!", View(Place.LivingRoom, Mood.Day, 1.5f, 100, 50, Baby(-400, Pose.Cheer, Feeling.Laughs, 1.5f),
                On("fox", 400, Pose.Head, 1.3f, Feeling.Surprised), Pic(TheRattle, 380, 300, 360).Bobs(0, -60, .1f, .2f).Bobs(0, -60, .7f, .2f), Pic("⭐", 700, 330, 170).Comes(.4f)))],
        [("grandma", "This is her little bath.", View(Place.Bathroom, Mood.Day, 1.5f, 0, 50, On("grandma", -520, Pose.Point, 1.3f).FacingRight(), Pic("🛁", 280, -110, 820)).Bare(Furnishing.Bath)),
            ("grandma", "She likes it. Splash!", View(Place.Bathroom, Mood.Day, 1.6f, 100, 50, Friend(baby, -330, Pose.Cheer, 1.3f, -230).Feels(Feeling.Laughs).Wears(Clothes.Bathing),
                Pic("🛁", -220, -150, 780).Floating(), On("fox", 560, Pose.Shrug, 1.3f, Feeling.Surprised), Pic("💦", 560, 330, 330).Comes(.3f), Pic("🫧", 200, 250, 260)).Bare(Furnishing.Bath))],
        [("grandma", "This is her pram.", View(Place.Street, Mood.Day, 1.4f, 0, 50, On("grandma", -480, Pose.Point, 1.35f).FacingRight(), Pic(Pram, 330, -60, 780))),
            ("grandma", "She sleeps in it when we go for a walk.", View(Place.Park, Mood.Day, 1.4f, 100, 50, AsOne(On("grandma", -440, Pose.Push, 1.25f).AtIt().FacingRight(), AsleepInPram(130, 1.3f)), On("fox", 660, Pose.Hush, 1.2f)))],
        [("grandma", "And this is a lullaby.", View(Place.Bedroom, Mood.Night, 1.6f, 0, 50, On("grandma", -330, Pose.Sing, 1.45f), Pic(Lullaby, 430, -100, 680).Wobbles(6, .4f))),
            ("grandma", "It's a song for tired babies. And for tired grandmas!", View(Place.Bedroom, Mood.Night, 1.4f, 100, 50, Friend("grandma", 0, Pose.SleepInBed, 1.5f, -430),
                Friend("fox", 330, Pose.Sleep, .8f, -20).Meant(), Baby(-720, Pose.Shrug, Feeling.Surprised, 1.05f)).Bare(Furnishing.Bed))]);
}
