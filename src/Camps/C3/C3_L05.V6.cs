/*
 * Builds a reading game of five questions in which three mice hold up one word each and Fox acts
 * out whatever word is read. V6 lists the questions and sends each through Cheered, which sets the
 * stage, lets Fan make a mouse for each word and hangs Fox's deed, found by DeedOf, on that
 * mouse's "wrong" node. After a question comes a picture in which the right word has come true,
 * made by one of the five small methods at the end. Cheered and the last of these pictures share
 * dresses, so the same mice are seen in both.
 */
namespace Kestova.Camps;

// Fox tries once more. Three little mice hold up what he could do, and he does whatever is read.
public sealed partial class C3_L05
{
    /// <summary>
    /// Taken by the index of the word in Cheered, so a question with a fourth word would run past
    /// the end and throw.
    /// </summary>
    static readonly Color[] dresses = ["#FF9CC2", "#FFD23C", "#6FC7F5"];

    /// <summary>
    /// The word in brackets is the right one and has to be among the three words as well, or no
    /// mouse holds it up.
    /// </summary>
    public Node V6() => AskOnPages(Place.River, "fox",
        Cheered("Oh, a river! [Jump], Fox!", "jump", ["kick", "jump", "clap"], new(Place.River), -1, "Yes! I can jump!", null, OverTheHippo()),
        Cheered("Here comes the ball. [Kick] it!", "kick", ["race", "clap", "kick"], new(Place.Hills, Mood.Evening), 1, "I can kick! Sorry, Moon!",
            Pic("⚽", 130, -250, 210).Moves(330, -250, .2f, 1.5f).Turns(-300, .2f, 1.5f), ToTheMoon()),
        Cheered("The snail is singing. [Clap] your hands!", "clap", ["clap", "kick", "eat"], new(Place.Theatre), -1, "Clap, clap! I like your song!",
            AsOne(Near("plinth", -290, -280, 260), Friend("🐌", -290, Pose.Cheer, .7f, -200), Pic("🎵", -270, 210, 140).Comes(.4f)), ForTheSnail()),
        Cheered("Three, two, one, go! It's a [race]!", "race", ["song", "race", "bus"], new(Place.Beach), 1, "Oh! The snail is first!",
            // She stands on the line, and he a little behind it.
            AsOne(Cut("M 205 300 H 245 L 195 400 H 155 Z", 0, "#FFFFFF"), Friend("🐌", 360, Pose.Stand, .7f, -330)), BySnailsNose()),
        Cheered("The bus can't go! But Fox is [strong].", "strong", ["small", "tired", "strong"], new(Place.Street, Mood.Evening), -1, "I'm strong! Next stop: home!",
            AsOne(Pic("🚌", -370, -130, 540), Pic("💨", -160, 130, 190).Comes(.4f)), WithTheBus()));

    /// <summary>Fox stands on this side of the stage (-1 is the left one), and his fans on the other.</summary>
    static QuestionPage Cheered(string line, string word, IReadOnlyList<string> words, Backdrop place, int side, string told, Node? there, Node then)
    {
        // All places are multiplied by side, so one set of numbers serves both halves: Fox stands
        // at -690 or at 690.
        var fox = Friend("fox", side * 690, Pose.Think, 1.05f, -350);
        if (side < 0) fox.FacingRight();
        var page = View(place, 1.3f, side * -200, 40, there, fox);
        foreach (var (i, read) in words.Index())
        {
            // The three stand 362 apart around the middle of the other half. Side -1 gives 33, 395
            // and 757, side 1 gives -757, -395 and -33, so the words keep their order from left to
            // right.
            var fan = Fan(read, dresses[i], side * -395 + (i - 1) * 362);
            // The deed belongs to the word on this sign, not to the one asked for; the mouse with
            // the right word gets one, too.
            fan["wrong"].Add(new DoesAsRead { who = fox, deed = DeedOf(read) });
            page.Add(fan);
        }
        return new QuestionPage(line, word, page, told).Then(then);
    }

    /// <summary>
    /// The wrong words of V6 all have a case. "strong" has none and ends at Cheer, and so would a
    /// new word, without any error.
    /// </summary>
    static Pose DeedOf(string word) => word switch { "jump" => Pose.Jump, "kick" => Pose.Kick, "clap" => Pose.Clap, "race" => Pose.Run, "eat" => Pose.Eat, "song" => Pose.Sing, "bus" => Pose.Wave, "small" => Pose.Kneel, "tired" => Pose.SitOnTheGround, _ => Pose.Cheer };

    /// <summary>
    /// A spot is 340 wide and its neighbour stands 362 away, so they don't overlap.
    /// </summary>
    static Node Fan(string word, Color dress, float x) => Spot(word, x, -60, 340, 560,
        AsOne(Carrying("mouse", .65f, -340, x).Dressed(shirt: dress), Panel("sign", x, 65, 335, 160, Color.White, Text(word, 86, 0, 0, 320, 160, weight: 800))));

    static Node OverTheHippo() => View(Place.River, 1.4f, 0, 60,
        Stretched("scenery/sea", 0, -400, 1960, 470),
        Friend("🦛", 430, Pose.Stand, 1.1f, -560).Looks(-8, 8).Feels(Feeling.Surprised),
        Near("reeds", -840, -300, 640),
        Friend("fox", -420, Pose.Jump, 1, -230).AtIt().FacingRight().Feels(Feeling.Laughs).Turned(-14).Moves(-40, -190, 0, 1.6f));

    /// <summary>
    /// The ball comes to rest at -160, inside the Moon's picture, whose right edge is at -400 + 310
    /// = -90.
    /// </summary>
    static Node ToTheMoon() => View(Place.Hills, Mood.Night, 1.3f, 0, 0,
        Pic("🌝", -400, 150, 620).Wobbles(14, .8f),
        Friend("fox", 480, Pose.Kick, 1.35f, -350).AtIt(),
        Pic("⚽", 130, -100, 250).Moves(-160, 130, 0, .7f).Turns(-300, 0, .7f));

    static Node ForTheSnail() => View(Place.Theatre, 1.5f, 0, 60,
        Friend("🐌", 430, Pose.Cheer, 1.3f, -340),
        Pic("💐", 130, 600, 230).Moves(130, -270, .2f, .6f),
        Pic("🌹", 760, 600, 190).Moves(760, -290, .5f, .6f),
        Friend("fox", -380, Pose.Clap, 1.8f, -760).FacingRight().Feels(Feeling.Happy));

    // She has come by fox.
    static Node BySnailsNose() => View(Place.Beach, 1.5f, 0, 60,
        Pill("pole", 420, -20, 18, 660, "#8A93A6"),
        Figure("🏁", 590, 180, 330),
        Friend("fox", -160, Pose.Run, 1.3f, -350).AtIt().FacingRight().Feels(Feeling.Effort).Moves(60, -350, 0, 1.6f),
        Friend("🐌", -120, Pose.Cheer, .6f, 285).FacingRight().Moves(110, 285, 0, 1.6f));

    /// <summary>
    /// Fox and the bus move as one node, so the bus stays above him all the way while it wobbles on
    /// its own.
    /// </summary>
    static Node WithTheBus() => View(Place.Street, Mood.Evening, 1.4f, 0, 60,
    [
        .. dresses.Zip([-740f, 560, 780], (dress, x) => Friend("mouse", x, Pose.Cheer, .5f, -340).Dressed(shirt: dress)),
        AsOne(Carrying("fox", .62f, -350), Pic("🚌", 0, 290, 800).Wobbles(3, .4f)).Moves(-160, 0, .1f, 3),
    ]);
}
